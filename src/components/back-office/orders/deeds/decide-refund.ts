import { App, assumed, isRefused, isSet, same, toList, type OpenPage } from '@/app'
import type { OrderButton } from '@/components/orders/order-actions/order-button'
import type { StaffRefund } from '@/records/refund'
import { orderKeys } from '../families'
import { staffState } from '../staff-order'
import { isSeen, isSent, orderNow, type Held } from './change-order'

/** How the order stands apart from the request: whoever decides wants to know whether the goods have left. */
export async function refundedOrder(page: OpenPage, { orderid = '' }: StaffRefund) {
  const order = await orderNow({ page, family: 'shop', order: { id: orderid } })
  return order && { state: staffState({ ...order, refund_status: 0 }), isSent: isSent(order) }
}

/** What the staff can do with a request for the money of a shop order: no, and yes. */
export function refundButtons(page: OpenPage, refund: StaffRefund): OrderButton[] {
  const { id, orderid = '', refund_status, refund_type_label } = refund
  const decide = (action: string, question: () => Promise<string>, ...states: number[]) =>
    void page.act(
      `ApiAdminOrder/${action}`,
      // An order may have several requests, so each is named.
      { ...orderKeys('shop', orderid), refundid: id },
      {
        confirm: async () => App.confirm(await question()),
        then: 'reload',
        async lost() {
          const now = await App.report(assumed.refundRequest, { id })
          return (
            now && !isRefused(now) && states.some((state) => same(now.detail?.refund_status, state)) && {}
          )
        },
      },
    )

  /** Goods that are to come back come first. */
  async function passQuestion() {
    const order = await App.showLoading(() => refundedOrder(page, refund))
    const question = /退货/.test(refund_type_label)
      ? '确定同意退货吗? 收到买家寄回的商品后再退款。'
      : '确定要审核通过并退款吗?'
    return `${order?.isSent ? `订单${order.state}。` : ''}${question}`
  }
  if (same(refund_status, 1))
    return [
      {
        text: '驳回退款',
        look: 'plain',
        run: () => decide('refundnopass', async () => '确定要驳回退款申请吗?', 3),
      },
      { text: '同意退款', look: 'primary', run: () => decide('refundpass', passQuestion, 2, 4) },
    ]
  // The goods that were to be returned are on their way.
  const isBack = same(refund_status, 4) && isSet(refund.isexpress)
  const pass = () => decide('refundpass', async () => '确定已收到退货并退款吗?', 2)
  return isBack ? [{ text: '确认退款', look: 'primary', run: pass }] : []
}

/**
 * The same from the order: where its buyer has asked for one thing, that is decided; of several the staff choose. Other
 * kinds of orders have no requests of their own, and `whole` decides.
 */
export const decideRefund = (place: 0 | 1, whole: (held: Held) => unknown) => async (held: Held) => {
  const { page, family, order } = held
  if (family !== 'shop') return whole(held)
  if (!(await isSeen(held))) return
  const look = () => App.post('ApiAdminOrder/shopRefundOrder', { orderid: order.id, st: 'all', pagenum: 1 })
  const answer = await App.showLoading(look)
  if (!answer) return
  const open = toList(answer.datalist).filter(({ refund_status }) =>
    [1, 4].some((state) => same(refund_status, state)),
  )
  if (!open.length) return whole(held)
  const isOne = open.length === 1 && same(open[0].refund_status, 1)
  if (isOne) refundButtons(page, open[0])[place].run?.()
  else page.goto(`/admin/order/shopRefundOrder?orderid=${order.id}`)
}
