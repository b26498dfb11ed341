import { App, toList, toNumber } from '@/app'
import type { RefundBase, RefundLine } from '@/records/refund'
import type { Loose } from '@/records/loose'

/** What of an order can still be paid back. */
export interface Refundable {
  detail?: Pick<RefundBase, 'returnTotalprice'>
  prolist?: RefundLine[] | ''
}

const endpoint = 'ApiAdminOrder/refundinit'

export const askRefundable = (orderid: Loose) => App.post<Refundable>(endpoint, { orderid })

/** How many units can still be given back; nothing when that can't be told now. */
export async function unitsLeft(orderid: Loose): Promise<number | undefined> {
  const answer = await App.report<Refundable>(endpoint, { orderid }, 'POST')
  return answer && sumOf(toList(answer.prolist).map(({ canRefundNum }) => toNumber(canRefundNum)))
}

export const sumOf = (nums: number[]) => nums.reduce((sum, num) => sum + num, 0)
