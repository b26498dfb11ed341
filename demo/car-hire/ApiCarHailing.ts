/*
 * Takes bookings of cars on top of lineOrders, which supplies the order endpoints and the place
 * function. buy prepares the form; createOrder checks what comes back and places an order built by
 * orderOf. The hooks keep the guests and seats of shared rides in step with payments and refunds
 * by changing the shared car objects in place.
 */
import { memberOf, refuse, type Ask, type Fields } from '../ask'
import { sellerOf } from '../merchants/merchants'
import { lineOrders } from '../orders/line-orders'
import { dayText, fromCents } from '../texts'
import { carRow, cars, carWith } from './cars'
import { contactOf } from '../addresses/receivers'
import { complete } from '../orders/order'

const terms = '<p>取车或出发前一天可以全额退款。</p><p>当天取消扣除一天费用，已经出发的行程不能退款。</p>'

/**
 * The price is rounded to whole cents before it is multiplied: 168.5 for 2 days is 16850 * 2 =
 * 33700 cents, without a floating-point remainder.
 */
function orderOf(car: (typeof cars)[number], num: number, yy_date: string) {
  const { bid, cid, name, pic, sell_price } = carRow(car)
  return {
    bid,
    cid,
    num,
    yy_date,
    proid: car.id,
    proname: name,
    propic: pic,
    product_price: sell_price,
    totalprice: fromCents(Math.round(car.price * 100) * num),
  }
}

/** The days of a hire, or that of a ride, have passed, also where a phone is a day behind. */
const isOver = ({ yy_date, num }: Fields) => Date.parse(yy_date) + num * 86_400_000 < Date.parse(dayText())

const { endpoints, place } = lineOrders({
  name: 'carhailing',
  folder: '/carhailing',
  samples: ({ tel }) => [
    {
      ...orderOf(cars[1], 2, dayText(-4)),
      ...contactOf({ tel }),
      status: 3,
      createtime: `${dayText(-5)} 10:12:05`,
      paytime: `${dayText(-5)} 10:12:40`,
      collect_time: `${dayText(-2)} 09:30:00`,
    },
  ],
  list: { sysset: { refund_desc_status: 1, refund_desc: terms } },
  // Only kind 2 has guests and seats. The face is stored on the order because refunded reads it
  // from there to take the same one out again.
  paid(order, { headimg }) {
    const car = carWith(order.proid)
    if (car.kind !== 2) return
    order.headimg = headimg
    car.guests!.push(headimg)
    car.seats!--
  },
  refunded({ proid, headimg }) {
    const car = carWith(proid)
    if (car.kind !== 2) return
    car.guests!.splice(car.guests!.lastIndexOf(headimg), 1)
    car.seats!++
  },
  // A paid ride for 2026-05-03 with num 2 is completed from 2026-05-06 on, since its end, 05-05,
  // must lie before today.
  next(order, member) {
    if (order.status === 1 && isOver(order)) complete(order, member)
  },
})
export const { orderlist, orderdetail, closeOrder, delOrder, refund } = endpoints

export function buy(ask: Ask) {
  const { tel } = memberOf(ask)
  const car = carWith(ask.data.proid)
  return {
    status: 1,
    product: carRow(car),
    business: sellerOf(car.bid),
    contact_require: 1,
    ...contactOf({ tel }),
    ...(car.kind === 2 && { yy_date: dayText(1) }),
  }
}

/** Phones may be in another time zone, hence the day before is taken too. */
export function createOrder(ask: Ask) {
  const { proid, num, yy_date, linkman = '', tel = '' } = ask.data
  const [member, car] = [memberOf(ask), carWith(proid)]
  const isShared = car.kind === 2
  if (isShared && (car.isClosed || !car.seats)) refuse(car.isClosed ? '不在预约时间内' : '已经满员')
  // num must be a real number, as isInteger is false for the text "2". A shared ride takes one per
  // order, which matches the single seat that paid takes away.
  if (!(Number.isInteger(num) && num > 0) || (isShared && num > 1)) refuse('请选择数量')
  if (!linkman.trim() || !tel.trim()) refuse('请填写联系人信息')
  // The pattern is tested first, because comparing dates as text follows the calendar only in this
  // fixed form.
  if (!/^\d{4}-\d\d-\d\d$/.test(yy_date) || yy_date < dayText(-1)) refuse('请选择日期')
  return { status: 1, payorderid: place(member, { ...orderOf(car, num, yy_date), linkman, tel }) }
}
