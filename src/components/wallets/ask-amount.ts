import { App } from '@/app'
import type { TextFault, TextQuestion } from '@/app/dialogs'

/** Asks for an amount. What is wrong with it is told in an alert over the question, which stays open. */
export const askAmount = (
  title: string,
  check: (money: string) => TextFault | Promise<TextFault>,
  { placeholder = '请输入转入金额', value, type = 'amount' }: TextQuestion = {},
) =>
  App.askText(title, {
    placeholder,
    value,
    type,
    async fault(money) {
      const fault = await check(money)
      if (typeof fault === 'string') await App.alert(fault)
      return !!fault
    },
  })
