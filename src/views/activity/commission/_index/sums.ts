import { t, toNumber, yuan } from '@/app'
import type { Loose } from '@/records/loose'

/** A sum in yuan, or in what the operator counts commission in. */
export function inUnit(sum?: Loose): string {
  if (sum === undefined || sum === '') return '—'
  const unit = t('佣金单位')
  return unit === '佣金单位' ? `￥${yuan(sum)}` : `${sum}${unit}`
}

/** The points that it takes, without what binary fractions add. */
export function pointsCost(money: string, rate: unknown): number {
  return Number((Number(money) * toNumber(rate)).toPrecision(12))
}
