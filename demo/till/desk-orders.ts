import type { Ask } from '../ask'
import { goodWith } from '../goods/product'
import { specsOf } from '../goods/specs'
import { stores } from '../merchants/stores'
import { lineOf, newOrder, type Order } from '../orders/order'
import { orders } from '../orders/orders'
import { counter, ofMember, type Records } from '../records'
import { inDays, timeText } from '../texts'

const samples: [bid: number, status: number, goods: [id: number, num: number][], days: number][] = [
  [0, 1, [[1, 8]], 0],
  [1, 1, [[18, 1], [19, 2]], 6],
  [0, 10, [[6, 1]], 15],
] // prettier-ignore

/**
 * What the cash desks of stores have rung up for a member. Goods that are fetched later have a code. Their ids are none
 * of the shop's: the app names both kinds alike.
 */
export const deskOrders = ofMember<Order>(rungUp, counter(900_000))

/** The member's orders among which the asked one is. */
export function ordersWith(ask: Ask): Records<Order> {
  const own = deskOrders.of(ask)
  const id = Number(ask.data.orderid ?? ask.data.id)
  return own.rows.some((order) => order.id === id) ? own : orders.of(ask)
}

function rungUp() {
  return samples.map(([bid, status, goods, days]) => {
    const prolist = goods.map(([id, num]) => lineOf(specsOf(goodWith(id)!)[0], num))
    const total = prolist.reduce((sum, { sell_price, num }) => sum + Number(sell_price) * num, 0)
    const time = timeText(inDays(-days - 0.05))
    return {
      ...newOrder({ bid, prolist, totalprice: total.toFixed(2), freight_type: days ? 0 : 1 }),
      status,
      createtime: time,
      paytime: time,
      paytype: '余额支付',
      mdid: bid ? 0 : stores[0].id,
      ...(status === 10 && { refund_status: 1, refund_money: total.toFixed(2) }),
    }
  })
}
