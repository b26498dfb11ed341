/*
 * Lists the dates, payment and transfer details of an order as labelled rows. All candidates are
 * written down in display order with a condition, and one filter then drops those that don't apply
 * or have no value.
 */
import { isOn, same, toList, toNumber } from '@/app/values'
import type { DetailAnswer } from './order-detail'

interface Fact {
  label: string
  /** Pictures or a text. */
  value: string | string[]
}

/** When and how the order was made, paid and sent. */
export function factRows({ detail: order, pay_transfer_info: payee = {}, payorder }: DetailAnswer): Fact[] {
  const { status, paytypeid } = order
  // Strictly above: `isAfter(1)` holds from status 2 on, so the sending time also stays once the
  // status is 3.
  const isAfter = (state: number) => toNumber(status) > state
  const isTransfer = same(paytypeid, 5) && isOn(order.transfer_check)
  // A row without a third entry has no condition and depends on its value alone.
  const rows: [label: string, value: unknown, shown?: boolean][] = [
    ['下单时间', order.createtime],
    ['支付时间', order.paytime, isAfter(0) && !same(paytypeid, 4)],
    ['支付方式', order.paytype, toNumber(paytypeid) > 0],
    ['订单类型', '预定订单', isOn(order.yuding_type)],
    ['户名', payee.pay_transfer_account_name, isTransfer],
    ['账户', payee.pay_transfer_account, isTransfer],
    ['开户行', payee.pay_transfer_bank, isTransfer],
    ['图片', toList(payee.pay_transfer_qrcode_arr), isTransfer && !!payee.pay_transfer_qrcode],
    ['转账说明', payee.pay_transfer_desc, isTransfer],
    ['付款凭证审核', payorder?.check_status_label, isTransfer],
    ['审核备注', payorder?.check_remark, isTransfer],
    ['发货时间', order.send_time, isAfter(1)],
    ['收货时间', order.collect_time, same(status, 3)],
    ['回寄时间', order.handtime, same(status, 3)],
  ]
  // An empty text or a missing value drops the row, but an empty list would pass, which is why the
  // pictures also test `pay_transfer_qrcode`.
  return rows
    .filter(([, value, shown = true]) => shown && value)
    .map(([label, value]) => ({ label, value: Array.isArray(value) ? value : String(value) }))
}
