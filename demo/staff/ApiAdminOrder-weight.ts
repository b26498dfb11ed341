import { refuse, type Ask, type Endpoint, type Fields } from '../ask'
import { earn } from '../funds'
import { pickupStore } from '../merchants/stores'
import { heldOrder } from '../orders/all-orders'
import { timeText } from '../texts'
import { shown } from './order-answers'

/** Goods sold by weight cost what was picked; more than was paid isn't asked for. */
export const weightOrderFahuo: Endpoint = {
  get(ask) {
    const held = heldOrder(ask, 'shop')
    const { prolist, totalprice, mdid } = held.order
    const storeinfo = pickupStore({ mdid })
    return { status: 1, detail: shown(held), prolist, totalprice, storeinfo }
  },
  post(ask: Ask) {
    const { order, member } = heldOrder(ask, 'shop')
    if (order.status !== 1) refuse('订单状态已变化，请刷新后再试')
    let rest = 0
    for (const { id, real_sell_price, real_total_weight } of ask.data.prolist as Fields[]) {
      const line: Fields =
        order.prolist.find((line: Fields) => line.id === Number(id)) ?? refuse('商品不存在')
      if (!(real_sell_price >= 0 && real_total_weight >= 0)) refuse('请输入单价和实拣重量')
      const real_totalprice = (real_sell_price * real_total_weight).toFixed(2)
      rest += Number(line.real_totalprice) - Number(real_totalprice)
      Object.assign(line, { real_sell_price, real_total_weight, real_totalprice })
    }
    if (rest > 0) earn(member, 'money', Number(rest.toFixed(2)), '称重差额退回')
    Object.assign(order, { status: 2, send_time: timeText() })
    return { status: 1, msg: rest > 0 ? `发货成功，已退回差额${rest.toFixed(2)}元` : '发货成功' }
  },
}
