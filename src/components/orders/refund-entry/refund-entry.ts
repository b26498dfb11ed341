import { cents } from '@/app'

/** What keeps a request for a refund from being sent. */
export function entryFault(reason: string, money: unknown, most: unknown): string | undefined {
  if (!reason.trim()) return '请填写退款原因'
  // Nothing can be asked for only where nothing is left to give back.
  const isMissing = cents(money) <= 0 && cents(most) > 0
  return isMissing || cents(money) > cents(most) ? '退款金额有误' : undefined
}
