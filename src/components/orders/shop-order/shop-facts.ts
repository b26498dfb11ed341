import { isOn, same, toNumber } from '@/app/values'
import { payeeFacts } from '@/components/orders/order-parts/payee'
import type { DetailAnswer } from '@/records/order-detail'

/** When and how the order was made, paid and sent. */
export function factsOf({ detail: order, pay_transfer_info: payee = '', payorder }: DetailAnswer) {
  const { status, paytypeid } = order
  const isAfter = (state: number) => toNumber(status) > state
  const isTransfer = same(paytypeid, 5) && isOn(order.transfer_check)
  const facts: [label: string, value: unknown, shown?: boolean][] = [
    ['下单时间', order.createtime],
    ['支付时间', order.paytime, isAfter(0) && !same(paytypeid, 4)],
    ['支付方式', order.paytype, toNumber(paytypeid) > 0],
    ['订单类型', '预定订单', isOn(order.yuding_type)],
    ...(isTransfer ? payeeFacts(payee) : []),
    ['付款凭证审核', payorder?.check_status_label, isTransfer],
    ['审核备注', payorder?.check_remark, isTransfer],
    ['发货时间', order.send_time, isAfter(1)],
    ['收货时间', order.collect_time, same(status, 3)],
    ['回寄时间', order.handtime, same(status, 3)],
  ]
  return facts
    .filter(([, , shown = true]) => shown)
    .map(([label, value]): [string, unknown] => [label, value])
}
