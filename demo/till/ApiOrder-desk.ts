import { isAsked, pageOf, type Ask } from '../ask'
import { staffCode } from '../drawings/qr'
import { goodWith } from '../goods/product'
import { specsOf } from '../goods/specs'
import { sellerOf } from '../merchants/merchants'
import { lineOf, newOrder, type Order } from '../orders/order'
import { ofMember } from '../records'
import { dayText } from '../texts'

const samples: [bid: number, status: number, goods: [id: number, num: number][], days: number][] = [
  [0, 1, [[1, 8]], 0],
  [1, 1, [[18, 1], [19, 2]], 6],
  [0, 10, [[6, 1]], 15],
] // prettier-ignore

/** What the cash desks of stores have rung up for a member. Goods that are fetched later have a code. */
const deskOrders = ofMember<Order>(() =>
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
      ...(status === 10 && { refund_status: 1, refund_money: total.toFixed(2) }),
    }
  }),
)

function shown(order: Order) {
  return {
    ...order,
    binfo: sellerOf(order.bid),
    procount: order.prolist.reduce((sum, { num }) => sum + num, 0),
    prolist: order.prolist.map(({ name: proname, pic: propic, ...line }) => ({ ...line, proname, propic })),
    hexiao_qr: order.freight_type === 1 ? staffCode('shop', order.ordernum) : '',
  }
}

export function getCashierOrder(ask: Ask) {
  const found = deskOrders
    .of(ask)
    .rows.filter(({ ordernum, prolist, status }) =>
      isAsked(ask, status, `${ordernum}${prolist.map(({ name }) => name)}`),
    )
  return { status: 1, datalist: pageOf(found, ask).map(shown) }
}

export function getCashierOrderDetail(ask: Ask) {
  return { status: 1, detail: shown(deskOrders.of(ask).find(ask.data.id, '订单不存在')) }
}
