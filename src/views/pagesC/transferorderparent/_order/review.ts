/*
 * Names the review state of an order and offers the two buttons that decide it. Both share one
 * request and differ in the status sent: 2 rejects, 1 approves.
 */
import { assumed, same, type OpenPage } from '@/app'
import { anew } from '@/components/orders/line-orders/deeds'
import type { OrderButton } from '@/components/orders/order-actions/order-button'
import type { HandedOrder } from '@/records/order'

export const states: Record<string, string> = { 0: '待审核', 1: '已通过', 2: '已驳回' }

export const stateOf = ({ check_status }: HandedOrder) => states[String(check_status)] ?? ''

/** `now` is the same order after a load: it may have been decided on another phone. */
export function buttonsOf(
  page: OpenPage,
  { id, check_status }: HandedOrder,
  now: () => HandedOrder | undefined,
): OrderButton[] {
  if (!same(check_status, 0)) return []
  // `now` is read when `anew` is called, not when the buttons are built, so it gives the state
  // after a load instead of the old `check_status`.
  const review = (status: number, confirm: string) => () =>
    void page.act(assumed.reviewOrder, { id, status }, { ...anew, confirm, anew: () => now()?.check_status })
  return [
    { text: '驳回', look: 'plain', run: review(2, '确定要驳回该订单吗?') },
    { text: '通过', look: 'primary', run: review(1, '确定要通过该订单吗?') },
  ]
}
