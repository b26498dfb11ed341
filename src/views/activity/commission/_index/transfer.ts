import { cents, t, toNumber } from '@/app'

/** Why this much commission can't be moved into the balance. */
export function transferFault(money: string, commission: unknown): string {
  if (!(Number(money) > 0)) return '请输入转入金额'
  return cents(money) > cents(commission) ? `可转入${t('佣金')}不足` : ''
}

/** The points that it takes, without what binary fractions add. */
export function pointsCost(money: string, rate: unknown): number {
  return Number((Number(money) * toNumber(rate)).toPrecision(12))
}
