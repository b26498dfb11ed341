/*
 * Sells hours at a fish pond, each order for one ticket and one or more places. The checkout and
 * the creation of an order read the same choice from the link and price it in the same way, and
 * the shared line orders carry it on from there. An order holds its places only as ids, which are
 * looked up in the pond whenever they are to be taken, freed or exchanged. Whether a place is
 * taken is kept on the pond itself.
 */
import { memberOf, oneOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { sellerOf } from '../merchants/merchants'
import { lineOrders, namedOrder, type LineOrder } from '../orders/line-orders'
import { fromCents } from '../texts'
import { namesOf, placesOf, ponds, pondWith, use, type DemoPond } from './ponds'
import { contactOf } from '../addresses/receivers'
import { complete } from '../orders/order'

type Ticket = DemoPond['guigelist'][number]

/**
 * Builds the fields of an order from the pond, the ticket and the places. The checkout takes its
 * prices from here too, so both show the same total.
 */
function orderOf({ id, bid, name, pic }: DemoPond, ticket: Ticket, places: DemoPond['basanlist']) {
  // Reckoned in cents: a ticket of 160.00 for two places is 16000 * 2 = 32000, which makes 320.00.
  const total = fromCents(Math.round(Number(ticket.sell_price) * 100) * places.length)
  return {
    bid,
    proid: id,
    proname: name,
    propic: pic,
    ggname: ticket.name,
    sell_price: ticket.sell_price,
    basan: namesOf(places),
    basan_ids: places.map((one) => one.id).join(),
    basan_sum: places.length,
    num: places.length,
    product_price: total,
    totalprice: total,
  }
}

/**
 * Works only while `basan_ids` is up to date, since it decides which places get freed later.
 */
const placesIn = ({ proid, basan_ids }: LineOrder) => placesOf(pondWith(proid), basan_ids)

const invoice = { invoice_type: 1, name_type: 1, invoice_name: '林晓夏', mobile: '13800000001' }

const { endpoints, place } = lineOrders({
  name: 'fishpond',
  folder: '/pagesB/fishpond',
  // Places 204 and 205 of the second pond with its night ticket, already at status 3, so looking
  // at it doesn't move it on.
  samples: () => [
    { ...orderOf(ponds[1], ponds[1].guigelist[2], ponds[1].basanlist.slice(3, 5)), status: 3, invoice },
  ],
  // Places are taken on payment, not when the order is made.
  paid: (order) => use(placesIn(order), 1),
  refunded: (order) => use(placesIn(order), 0),
  // The time is up when somebody has looked a few times.
  next(order, member) {
    // Looks are counted in every status, but only an order of status 1 is completed, from the
    // third look on. Its places are freed at the same moment.
    order.looks = (order.looks ?? 0) + 1
    if (order.status !== 1 || order.looks < 3) return
    use(placesIn(order), 0)
    complete(order, member)
  },
})
export const { orderlist, orderdetail, closeOrder, delOrder, orderCollect, refund } = endpoints

export function getlist(ask: Ask): AnswerOf<'ApiFishPond/getlist'> {
  const found = ponds.filter(({ name }) => name.includes(ask.data.keyword ?? ''))
  return { status: 1, data: pageOf(found, ask) }
}

export function detail({ data }: Ask) {
  const pond = pondWith(data.id)
  // The price shown first is that of the first ticket, 80.00 for the first pond.
  return { status: 1, product: { ...pond, sell_price: pond.guigelist[0].sell_price } }
}

/** What the link of the checkout names. */
function chosen({ data }: Ask) {
  const pond = pondWith(data.proid)
  const ticket = oneOf(pond.guigelist, data.ggid, '请选择时长')
  const places = placesOf(pond, data.basan)
  // All the taken places are collected, so that the refusal can name them together.
  const taken = places.filter(({ isused }) => isused)
  if (taken.length) refuse(`${namesOf(taken)}已有人使用，请换一个钓位`)
  return { pond, ticket, places }
}

export function buy(ask: Ask) {
  const { tel } = memberOf(ask)
  const { pond, ticket, places } = chosen(ask)
  const { totalprice, product_price } = orderOf(pond, ticket, places)
  return {
    status: 1,
    product: pond,
    guige: ticket,
    basan_data: places,
    sum: places.length,
    product_price,
    totalprice,
    business: sellerOf(pond.bid),
    contact_require: 1,
    ...contactOf({ tel }),
  }
}

export function createOrder(ask: Ask) {
  const { linkman = '', tel = '' } = ask.data
  const member = memberOf(ask)
  const { pond, ticket, places } = chosen(ask)
  // Checked here and not in `chosen`, so the checkout of a pond that is closed can still be
  // opened.
  if (!pond.status) refuse('鱼塘休息中')
  if (!linkman.trim() || !tel.trim()) refuse('请填写联系人信息')
  return { status: 1, payorderid: place(member, { ...orderOf(pond, ticket, places), linkman, tel }) }
}

/**
 * Places can be exchanged only at status 1; both methods of `savebasan` ask this first.
 */
function inUse(ask: Ask) {
  const order = namedOrder(ask, 'fishpond')
  return order.status === 1 ? order : refuse('该订单不能更换位置')
}

export const savebasan: Endpoint = {
  get(ask): AnswerOf<'ApiFishPond/savebasan'> {
    const order = inUse(ask)
    const own = placesIn(order)
    // The order's own places are shown as free, so that they can be chosen again. They are copied
    // for it, because the pond's own objects must stay taken.
    const basanlist = pondWith(order.proid).basanlist.map((one) =>
      own.includes(one) ? { ...one, isused: 0 } : one,
    )
    return { status: 1, basanlist, basan_data: own, basan_sum: own.length }
  },
  post(ask) {
    const order = inUse(ask)
    const [before, wanted] = [placesIn(order), placesOf(pondWith(order.proid), ask.data.basan)]
    // The Set counts a place that is named twice once, so "204,204" doesn't pass for two. With the
    // number unchanged, the price of the order still holds.
    if (new Set(wanted).size !== before.length) refuse(`请选择${before.length}个钓位`)
    // The order's own places are marked as taken too, so they have to be excepted.
    if (wanted.some((one) => one.isused && !before.includes(one))) refuse('钓位已有人使用')
    // Freeing comes first, because the lists may overlap: from 204 and 205 to 205 and 206, the
    // other order would leave 205 free.
    use(before, 0)
    use(wanted, 1)
    Object.assign(order, { basan: namesOf(wanted), basan_ids: wanted.map(({ id }) => id).join() })
    return { status: 1, msg: '更换成功' }
  },
}
