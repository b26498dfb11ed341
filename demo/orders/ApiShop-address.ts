import { refuse, type Ask } from '../ask'
import { heldOrder } from './all-orders'
import { orders } from './orders'

/** Another address for an order that hasn't been sent, from its buyer or from the staff. */
export function updataOrderAddress(ask: Ask) {
  const { orderid, name, tel, area, address } = ask.data
  const { member, staff } = ask.session
  const own = member && orders.of(member).rows.find(({ id }) => id === Number(orderid))
  const order = own ?? (staff ? heldOrder(ask, 'shop').order : orders.of(ask).find(orderid, '订单不存在'))
  if (![0, 1].includes(order.status)) refuse('订单已发货，不能修改地址')
  Object.assign(order, { linkman: name, tel, area: String(area).replaceAll(',', ''), address })
  return { status: 1, msg: '保存成功' }
}
