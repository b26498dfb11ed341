import { goodWith } from '../goods/product'
import { specsOf } from '../goods/specs'
import { stores } from '../merchants/stores'
import { lineOf, newOrder, type Order } from '../orders/order'
import { ofMember } from '../records'
import { dayText } from '../texts'

const samples: [bid: number, status: number, goods: [id: number, num: number][], days: number][] = [
  [0, 1, [[1, 8]], 0],
  [1, 1, [[18, 1], [19, 2]], 6],
  [0, 10, [[6, 1]], 15],
] // prettier-ignore

/** What the cash desks of stores have rung up for a member. Goods that are fetched later have a code. */
export const deskOrders = ofMember<Order>(() =>
  samples.map(([bid, status, goods, days]) => {
    const prolist = goods.map(([id, num]) => lineOf(specsOf(goodWith(id)!)[0], num))
    const total = prolist.reduce((sum, { sell_price, num }) => sum + Number(sell_price) * num, 0)
    const time = `${dayText(-days)} 15:42:10`
    return {
      ...newOrder({ bid, prolist, totalprice: total.toFixed(2), freight_type: days ? 0 : 1 }),
      status,
      createtime: time,
      paytime: time,
      paytype: '余额支付',
      mdid: bid ? 0 : stores[0].id,
      ...(status === 10 && { refund_status: 1, refund_money: total.toFixed(2) }),
    }
  }),
)
