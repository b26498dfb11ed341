import { App } from '@/app'
import type { TextQuestion } from '@/app/dialogs'
import { amountMeant, amountTyped } from '@/app/typed'

/**
 * Asks for an amount until it can be sent or the member gives up. `check` tells what is wrong with it; true leaves
 * the question open without a word.
 */
export async function askAmount(
  title: string,
  check: (money: string) => string | boolean | Promise<string | boolean>,
  { placeholder = '请输入转入金额', value }: TextQuestion = {},
): Promise<string | undefined> {
  let money = value
  for (;;) {
    money = await App.askText(title, { placeholder, value: money, type: 'amount' })
    if (money === undefined) return undefined
    const typed = amountTyped(money)
    const fault = typed === undefined ? '请输入数字，最多两位小数' : await check(amountMeant(typed))
    if (!fault) return amountMeant(typed!)
    if (typeof fault === 'string') await App.alert(fault)
  }
}
