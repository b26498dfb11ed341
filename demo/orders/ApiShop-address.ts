import { refuse, type Ask } from '../ask'
import { orders } from './orders'

/** Another address for an order that hasn't been sent. */
export function updataOrderAddress(ask: Ask) {
  const { orderid, name, tel, area, address } = ask.data
  const order = orders.of(ask).find(orderid, '订单不存在')
  if (![0, 1].includes(order.status)) refuse('订单已发货，不能修改地址')
  Object.assign(order, { linkman: name, tel, area: String(area).replaceAll(',', ''), address })
  return { status: 1, msg: '保存成功' }
}
