import { cents, t } from '@/app'
import { askAmount } from './ask-amount'

/**
 * Asks how much of `what`, of which the member has `owned`, goes into the balance. Where that costs something, `agrees`
 * tells whether the member still means it.
 */
export function askMove(what: string, owned: unknown, agrees?: (money: string) => Promise<boolean>) {
  return askAmount(`${what}转${t('余额')}`, async (money) => {
    return moveFault(money, what, owned) || (!!agrees && !(await agrees(money)))
  })
}

/** Why this much can't be moved. */
export function moveFault(money: string, what: string, owned: unknown): string {
  if (!(Number(money) > 0)) return '请输入转入金额'
  return cents(money) > cents(owned) ? `可转入${what}不足` : ''
}
