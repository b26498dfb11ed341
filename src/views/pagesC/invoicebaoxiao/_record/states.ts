import { same, toNumber } from '@/app'
import type { ReimbursementRecord } from '@/records/reimbursement'

/** By `status`, `payment_status` and `authenticity`; the looks are those of `state-words.vue`. */
export const reviews = ['待审核', '已通过', '已驳回', '已关闭']
export const payments = ['未打款', '待打款', '已打款', '已关闭']
export const verdicts = ['待核验', '真实', '虚假']
const reviewLooks = ['red', 'green', 'yellow']
const paymentLooks = ['', 'red', 'green']

/** How a request stands: its review and its payment, or that both are closed. */
export function statesOf({ status, payment_status }: ReimbursementRecord): [text: string, look: string][] {
  if (same(status, 3) && same(payment_status, 3)) return [['已关闭', '']]
  const of = (state: unknown, words: string[], looks: string[]): [string, string][] => {
    const place = toNumber(state ?? 3)
    return place in looks ? [[words[place], looks[place]]] : []
  }
  return [...of(status, reviews, reviewLooks), ...of(payment_status, payments, paymentLooks)]
}

/** Pictures may come as a list or joined by ",". */
export function picturesOf(pictures: string | string[] = []): string[] {
  return [pictures].flat().join().split(',').filter(Boolean)
}
