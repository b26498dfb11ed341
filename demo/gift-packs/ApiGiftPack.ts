/*
 * Lists gift packs and sells them, one pack to an order. `createorder` copies the pack's facts
 * onto an order through `place`, and the endpoints for the orders afterwards come from the same
 * `lineOrders` call.
 */
import { memberOf, oneOf, pageOf, type Ask } from '../ask'
import { stores } from '../merchants/stores'
import { lineOrders } from '../orders/line-orders'
import { complete } from '../orders/order'

const packs = [
  {
    id: 1,
    bid: 0,
    name: '新会员见面礼',
    pic: '/upload/mug.svg',
    sell_price: '9.90',
    sales: 1280,
    content: '<p>马克杯一只，书签一枚，外加一张手写的欢迎卡。</p><p>每位会员限购一份，到店领取。</p>',
  },
  {
    id: 2,
    bid: 2,
    name: '周末露营礼包：折叠椅、营地灯和保温杯，背上就能出发的一整套',
    pic: '/upload/campchair.svg',
    sell_price: '269.00',
    sales: 45,
    content: '',
  },
]

const { endpoints, place } = lineOrders({
  name: 'giftpack',
  folder: '/pagesA/giftpack',
  // The pack is handed over as a whole, so a single step completes the order; in any other status
  // than 1 nothing happens.
  next(order, member) {
    if (order.status === 1) complete(order, member)
  },
})
export const { orderlist, orderdetail, closeOrder, delOrder } = endpoints

const packWith = (id: unknown) => oneOf(packs, id, '礼包不存在或已下架')

export function list(ask: Ask) {
  return { status: 1, datalist: pageOf(packs, ask) }
}

export const detail = ({ data }: Ask) => ({ status: 1, product: packWith(data.giftid) })

export function createorder(ask: Ask) {
  const { id, bid, name, pic, sell_price } = packWith(ask.data.giftid)
  // With one pack to an order its price is also the total, '9.90' for pack 1. `mdid` is the first
  // store of the pack's merchant, or undefined if it has none.
  const payorderid = place(memberOf(ask), {
    bid,
    proid: id,
    proname: name,
    propic: pic,
    num: 1,
    sell_price,
    totalprice: sell_price,
    freight_type: 1,
    mdid: stores.find((store) => store.bid === bid)?.id,
  })
  return { status: 1, payorderid }
}
