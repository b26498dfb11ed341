import { App, assumed, isOn, isRefused, same, type OpenPage } from '@/app'
import type { OrderButton } from '@/components/orders/order-actions/order-button'
import type { StaffRefund } from '@/records/refund'
import { orderKeys } from '../families'

/** What the staff can do with a request for the money of a shop order. */
export function refundButtons(page: OpenPage, refund: StaffRefund): OrderButton[] {
  const { id, orderid = '', refund_status } = refund
  /** An order may have several requests, so each is named. */
  const sent = { ...orderKeys('shop', orderid), refundid: id }
  const lost = async () => {
    const answer = await App.report(assumed.refundRequest, { id })
    return answer && !isRefused(answer) && !same(answer.detail?.refund_status, refund_status) && {}
  }
  const button = (text: string, action: string, confirm: string, look: OrderButton['look']): OrderButton => ({
    text,
    look,
    run: () =>
      void page.act(`ApiAdminOrder/${action}`, sent, {
        confirm,
        then: 'reload',
        lost,
      }),
  })
  if (same(refund_status, 1))
    return [
      button('驳回退款', 'refundnopass', '确定要驳回退款申请吗?', 'plain'),
      button('同意退款', 'refundpass', '确定要审核通过并退款吗?', 'primary'),
    ]
  // The goods that were to be returned are on their way.
  const isBack = same(refund_status, 4) && isOn(refund.isexpress)
  return isBack ? [button('确认退款', 'refundpass', '确定已收到退货并退款吗?', 'primary')] : []
}
