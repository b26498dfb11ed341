/*
 * Sells tours: lists them, prices a code, prepares the booking page and places the order.
 * lineOrders supplies the requests on existing orders and also place, from which createOrder gets
 * the id to pay with. orderOf shapes sample and new orders alike, so both carry the same fields.
 * Tour prices are in yuan, while baskets and fromCents work in cents.
 */
import { memberOf, pageOf, refuse, type Ask } from '../ask'
import type { Basket } from '../checkout/baskets'
import { deliveriesOf } from '../checkout/deliveries'
import { deliveryFields, readDelivery } from '../checkout/delivery-choice'
import { sellerOf } from '../merchants/merchants'
import { lineOrders } from '../orders/line-orders'
import { fromCents, timeText } from '../texts'
import { tours, tourWith, type Tour } from './tours'
import { contactOf } from '../addresses/receivers'

/** What a guide photographs on the way. */
const album = ['wide/teacan', 'table/teapot', 'close/hat'].map((scene) => ({ img: `/scene/${scene}.svg` }))

const { endpoints, place } = lineOrders({
  name: 'tour',
  folder: '/pagesA/tour',
  // This has to be a function that runs later, since orderOf reads meeting, which is only set
  // further down.
  samples: () => [
    { ...orderOf(tours[1]), status: 1, mdid: 1 },
    { ...orderOf(tours[2]), status: 3, mdid: 1, album },
  ],
  // The guide scans the code where the tour begins; one that has just been booked is still to come.
  next(order) {
    // The samples have no freight_time, so the one with status 1 moves on to 3 and gets its album.
    if (order.status === 1 && !order.freight_time)
      Object.assign(order, { status: 3, collect_time: timeText(), album })
  },
})
export const { orderlist, orderdetail, closeOrder, delOrder, refund } = endpoints

const meeting = '门店集合'

/**
 * The reduction lowers only totalprice: a price of 120 with 20 off keeps '120.00' as sell_price
 * and totals 10000 cents.
 */
function orderOf({ id, name, pic, price }: Tour, reduction = 0) {
  return {
    bid: 0,
    proid: id,
    proname: name,
    propic: pic,
    num: 1,
    sell_price: price.toFixed(2),
    product_price: price.toFixed(2),
    tour_code_decprice: reduction.toFixed(2),
    totalprice: fromCents((price - reduction) * 100),
    freight_type: 1,
    freight_text: meeting,
    pics: [],
    album: [],
  }
}

const rowOf = ({ price, ...tour }: Tour) => ({
  ...tour,
  bid: 0,
  sell_price: price.toFixed(2),
})

export function index(ask: Ask) {
  return { status: 1, datalist: pageOf(tours.map(rowOf), ask) }
}

export function product({ data }: Ask) {
  const tour = rowOf(tourWith(data.id))
  return { status: 1, product: { ...tour, pics: [tour.pic, tour.pic.replace('/upload', '/scene/table')] } }
}

/** What codes take off, in yuan. */
const codes: Record<string, number> = { CHASHAN: 20, HELLO: 0 }

/**
 * The ?? lets HELLO through with its 0, which || would refuse. Upper case is applied first, so
 * chashan works too.
 */
const reductionOf = (code: unknown) =>
  codes[String(code).toUpperCase()] ?? refuse('优惠码不存在，演示用 CHASHAN')

export function getdecprice({ data }: Ask) {
  return { status: 1, decprice: reductionOf(data.tour_code).toFixed(2) }
}

/**
 * The sum is in cents; lines stay empty, as a tour has no goods from the shop.
 */
const basketOf = (sum: number): Basket => ({ bid: 0, lines: [], sum })

export function buy(ask: Ask) {
  const { tel } = memberOf(ask)
  const tour = rowOf(tourWith(ask.data.proid))
  // Guests come to one of the stores.
  const meetings = deliveriesOf(basketOf(0)).filter(({ pstype }) => pstype === 1)
  return {
    status: 1,
    product: tour,
    product_price: tour.sell_price,
    business: sellerOf(0),
    address: [],
    ...contactOf({ tel }),
    needLocation: 1,
    freightList: meetings.map((way) => ({ ...way, name: meeting })),
    tour_auth: 0,
    showemail: 1,
  }
}

export function createOrder(ask: Ask) {
  const { data } = ask
  const member = memberOf(ask)
  const tour = tourWith(data.proid)
  if (!tour.status) refuse('该活动已结束')
  // The code is looked up again here, so the total doesn't depend on an amount sent by the app. No
  // code means no reduction.
  const reduction = data.tour_code ? reductionOf(data.tour_code) : 0
  // The app sends freightid, so it is passed on as freight_id.
  const delivery = readDelivery(
    ask,
    member,
    { ...data, freight_id: data.freightid },
    basketOf(tour.price * 100),
  )
  // The order of the spreads matters: freight_text comes after the delivery fields, so the meeting
  // text wins over whatever they hold.
  const payorderid = place(member, {
    ...orderOf(tour, reduction),
    tour_code: data.tour_code,
    ...deliveryFields(delivery, ask),
    freight_text: meeting,
  })
  return { status: 1, payorderid }
}
