/*
 * Lets a member pay an order by bank transfer: a get tells the account and how the vouchers stand,
 * a post replaces the vouchers. Both go through transferOf, which checks whose pay order it is and
 * picks the order to show. The pay order must already carry the transfer record that way 5 of the
 * cashier writes.
 */
import { memberOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { payee, payOrders } from './pay-orders'

function transferOf(ask: Ask) {
  const { member, transfer, orders, money, dropped } = payOrders.find(ask.data.id, '订单不存在')
  if (!transfer || member !== memberOf(ask)) return refuse('订单不存在')
  // The staff have found the money on their account, and ask for it no more.
  if (!orders.length && dropped?.paytime) {
    // A copy, so the stored check_status stays as it was. With its last order dropped the pay
    // order's own sum is 0, hence the money comes from that order's total.
    const accepted = { ...transfer, check_status: 1 }
    return { transfer: accepted, orders, order: dropped, money: Number(dropped.totalprice) }
  }
  const [order = refuse('订单已关闭')] = orders
  return { transfer, orders, order, money }
}

/** Tells where to pay and what became of the vouchers, or keeps new ones. */
export const transfer: Endpoint = {
  get(ask): AnswerOf<'ApiPay/transfer'> {
    const { transfer, order, money } = transferOf(ask)
    const { pics, check_status } = transfer
    return {
      status: 1,
      detail: {
        ordernum: order.ordernum,
        money: money.toFixed(2),
        paytypeid: 5,
        paytype: '转账汇款',
        paypics: pics,
        check_status,
        check_status_label: check_status === 1 ? '已通过' : pics.length ? '待审核' : '待上传凭证',
        orderid: order.id,
        transfer_order_parent_check: pics.length ? 0 : 1,
      },
      pay_transfer_info: payee,
      orderDetail: { createtime: order.createtime },
    }
  },
  post(ask) {
    const { transfer, orders } = transferOf(ask)
    const { pics } = ask.data
    if (transfer.check_status === 1) refuse('凭证已审核通过')
    if (!Array.isArray(pics) || !pics.length || pics.length > 3) refuse('请上传一到三张凭证')
    transfer.pics = pics
    for (const order of orders) order.transfer_check = 0
    return { status: 1, msg: '提交成功，请等待审核' }
  },
}
