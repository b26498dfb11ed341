import { memberOf, refuse, type Ask } from '../ask'
import { payee, payOrders } from './pay-orders'

/** Asked with pictures it keeps them; without it tells where to pay and what became of them. */
export function transfer(ask: Ask) {
  const payOrder = payOrders.find(ask.data.id, '订单不存在')
  const kept = payOrder.transfer
  if (!kept || payOrder.member !== memberOf(ask)) return refuse('订单不存在')
  const [order = refuse('订单已关闭')] = payOrder.orders

  if ('pics' in ask.data) {
    const pics = ask.data.pics as string[]
    if (kept.check_status === 1) refuse('凭证已审核通过')
    if (!Array.isArray(pics) || !pics.length || pics.length > 3) refuse('请上传一到三张凭证')
    kept.pics = pics
    for (const paid of payOrder.orders) paid.transfer_check = 0
    return { status: 1, msg: '提交成功，请等待审核' }
  }
  return {
    status: 1,
    detail: {
      ordernum: order.ordernum,
      money: payOrder.money.toFixed(2),
      paytypeid: 5,
      paytype: '转账汇款',
      paypics: kept.pics,
      check_status: kept.check_status,
      check_status_label: kept.check_status === 1 ? '已通过' : kept.pics.length ? '待审核' : '待上传凭证',
      orderid: order.id,
      transfer_order_parent_check: kept.pics.length ? 0 : 1,
    },
    pay_transfer_info: payee,
    orderDetail: { createtime: order.createtime },
  }
}
