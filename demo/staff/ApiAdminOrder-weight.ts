/*
 * Gives staff what they need to weigh a shop order, and on posting records unit price and picked
 * weight for the lines sent in, marks the order sent and pays back what the buyer was charged too
 * much. The refund rests on the differences summed over those lines, so it can only be worked out
 * after the loop.
 */
import { refuse, type Ask, type Endpoint, type Fields } from '../ask'
import { pickupStore } from '../merchants/stores'
import { heldOrder } from '../orders/all-orders'
import type { Order, OrderLine } from '../orders/order'
import { accept, askRefund } from '../orders/refunds'
import { timeText } from '../texts'
import { checkSendable, shown } from './order-answers'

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
    checkSendable(order)
    let rest = 0
    for (const { id, real_sell_price, real_total_weight } of ask.data.prolist as Fields[]) {
      const line: Fields =
        order.prolist.find((line: Fields) => line.id === Number(id)) ?? refuse('商品不存在')
      // Written as a negation so that undefined and NaN, for which both comparisons are false, are
      // refused too; zero passes.
      if (!(real_sell_price >= 0 && real_total_weight >= 0)) refuse('请输入单价和实拣重量')
      const real_totalprice = (real_sell_price * real_total_weight).toFixed(2)
      rest += Number(line.real_totalprice) - Number(real_totalprice)
      Object.assign(line, {
        real_sell_price,
        real_total_weight,
        real_totalprice,
        sell_price: real_totalprice,
      })
    }
    // Rounds float residue away to whole cents and caps the refund at the order total. Lines
    // charged at 20.00 and 15.00 that come to 18.50 and 15.60 give 1.50 - 0.60 = 0.90 to pay back.
    rest = Math.min(Math.round(rest * 100) / 100, Number(order.totalprice))
    Object.assign(order, { status: 2, send_time: timeText() })
    if (rest <= 0) return { status: 1, msg: '发货成功' }
    const weighed = order.prolist.map((line: OrderLine) => ({ ...line, refund_num: 0 }))
    accept(askRefund(member, order as Order, weighed, rest, { refund_reason: '称重差额' }))
    order.weighedOff = rest
    return { status: 1, msg: `发货成功，已退回差额${rest.toFixed(2)}元` }
  },
}
