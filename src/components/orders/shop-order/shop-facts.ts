/*
 * Gathers the dates, the way of payment and the transfer's review as labelled facts, and leaves
 * out those that do not fit the order's state.
 */
import { isOn, same, toNumber } from '@/app'
import { isAt, orderStates, payWays, type OrderState } from '@/components/orders/order-state'
import { payeeFacts } from '@/components/orders/order-parts/payee'
import type { DetailAnswer } from '@/records/order-detail'

/** When and how the order was made, paid and sent. */
export function factsOf({ detail: order, pay_transfer_info: payee = '', payorder }: DetailAnswer) {
  const { paytypeid } = order
  // Compares the numbers of the states: with paid at 1, a status of 2 shows the sending time and 1
  // does not.
  const isAfter = (state: OrderState) => toNumber(order.status) > orderStates[state]
  const isTransfer = same(paytypeid, payWays.transfer) && isOn(order.transfer_check)
  // The third entry is the condition; a fact without one is shown. An empty value does not hide a
  // fact here.
  const facts: [label: string, value: unknown, shown?: boolean][] = [
    ['下单时间', order.createtime],
    ['支付时间', order.paytime, isAfter('unpaid') && !same(paytypeid, payWays.cash)],
    ['支付方式', order.paytype, toNumber(paytypeid) > 0],
    ['订单类型', '预定订单', isOn(order.yuding_type)],
    ...(isTransfer ? payeeFacts(payee) : []),
    ['付款凭证审核', payorder?.check_status_label, isTransfer],
    ['审核备注', payorder?.check_remark, isTransfer],
    ['发货时间', order.send_time, isAfter('paid')],
    ['收货时间', order.collect_time, isAt(order, 'done')],
    ['回寄时间', order.handtime, isAt(order, 'done')],
  ]
  return facts
    .filter(([, , shown = true]) => shown)
    .map(([label, value]): [string, unknown] => [label, value])
}
