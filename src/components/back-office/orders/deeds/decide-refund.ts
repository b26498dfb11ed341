import { App, assumed, isRefused, isSet, same, type OpenPage } from '@/app'
import type { ActOptions } from '@/app/act'
import type { OrderButton } from '@/components/orders/order-actions/order-button'
import type { StaffRefund } from '@/records/refund'
import { orderKeys } from '../families'
import { staffState } from '../staff-order'
import { isSent, orderNow } from './change-order'

/** How the order stands apart from the request: whoever decides wants to know whether the goods have left. */
export async function refundedOrder(page: OpenPage, { orderid = '' }: StaffRefund) {
  const order = await orderNow({ page, family: 'shop', order: { id: orderid } })
  return order && { state: staffState({ ...order, refund_status: 0 }), isSent: isSent(order) }
}

/** What the staff can do with a request for the money of a shop order. */
export function refundButtons(page: OpenPage, refund: StaffRefund): OrderButton[] {
  const { id, orderid = '', refund_status } = refund
  /** An order may have several requests, so each is named. */
  const sent = { ...orderKeys('shop', orderid), refundid: id }
  const lost = async () => {
    const answer = await App.report(assumed.refundRequest, { id })
    return answer && !isRefused(answer) && !same(answer.detail?.refund_status, refund_status) && {}
  }
  type Confirm = ActOptions['confirm']
  const button = (
    text: string,
    action: string,
    confirm: Confirm,
    look: OrderButton['look'],
  ): OrderButton => ({
    text,
    look,
    run: () =>
      void page.act(`ApiAdminOrder/${action}`, sent, {
        confirm,
        then: 'reload',
        lost,
      }),
  })
  async function confirmPass() {
    const order = await App.showLoading(() => refundedOrder(page, refund))
    return App.confirm(`${order?.isSent ? `订单${order.state}。` : ''}确定要审核通过并退款吗?`)
  }
  if (same(refund_status, 1))
    return [
      button('驳回退款', 'refundnopass', '确定要驳回退款申请吗?', 'plain'),
      button('同意退款', 'refundpass', confirmPass, 'primary'),
    ]
  // The goods that were to be returned are on their way.
  const isBack = same(refund_status, 4) && isSet(refund.isexpress)
  return isBack ? [button('确认退款', 'refundpass', '确定已收到退货并退款吗?', 'primary')] : []
}
