/*
 * Sells hours in rooms whose doors members open from their orders. Buying prices the hours, takes
 * off a coupon and places an order with the shared line orders. Opening works only for an order in
 * status 1 or 2, and the first opening starts the clock from which the remaining hours are worked
 * out. No timer runs: the time left is calculated whenever it is needed.
 */
import { memberOf, oneOf, pageOf, refuse, type AnswerOf, type Ask, type Fields } from '../ask'
import { amountCoupons } from '../coupons/coupons'
import { lineOrders, namedOrder } from '../orders/line-orders'
import { textPage } from '../pages/blocks'
import { dayText, fromCents, now } from '../texts'
import { chosenCoupon, spend, worthOfCoupon } from '../checkout/spending'

const doors = [
  { id: 1, title: '湖滨茶室 · 竹间', pic: '/upload/teapot.svg', price: '38.00' },
  { id: 2, title: '临河自习室 · 靠窗单人位', pic: '/upload/lamp.svg', price: '9.90' },
  {
    id: 3,
    title: '青芝坞舞蹈排练厅，带整面镜墙和音响，可容纳二十人',
    pic: '/upload/speaker.svg',
    price: '68.00',
  },
  { id: 4, title: '共享厨房 · 烘焙台', pic: '/upload/cake.svg', price: '45.00' },
]

const { endpoints, place } = lineOrders({
  name: 'cerberuse',
  folder: '/pagesZ/cerberuse',
  samples: () => [
    {
      ...orderOf(doors[1], 3),
      status: 3,
      createtime: `${dayText(-1)} 13:40:12`,
      paytime: `${dayText(-1)} 13:41:02`,
    },
  ],
  // Ends an order whose hours are over. Only status 2 is looked at, because before the first
  // opening there is no time to count from.
  next(order) {
    if (order.status === 2 && hoursLeft(order) <= 0) order.status = 3
  },
})
export const { orderlist, orderdetail, closeOrder, delOrder, refund } = endpoints

/** Its hours begin when the door is first opened. */
const hoursLeft = ({ num, opened }: Fields) => num - (now() - opened) / 3600

const doorOf = (id: unknown) => oneOf(doors, id, '门店不存在')

/**
 * Works in whole cents, as prices are texts with decimals: 3 hours at 9.90 are 990 * 3 = 2970
 * cents, less the reduction, which is in cents as well.
 */
function orderOf({ id, title, pic, price }: (typeof doors)[number], hours: number, reduction = 0) {
  const cents = Math.round(Number(price) * 100) * hours - reduction
  return {
    bid: 0,
    proid: id,
    proname: title,
    title,
    product: { pic },
    price,
    cid: 1,
    num: hours,
    totalprice: fromCents(cents),
  }
}

export function getlist(ask: Ask): AnswerOf<'ApiCerberuse/getlist'> {
  const found = doors.filter(({ title }) => title.includes(ask.data.keyword ?? ''))
  return { status: 1, data: pageOf(found, ask) }
}

export function detail({ data }: Ask) {
  const product = doorOf(data.id)
  const pagecontent = textPage('付款后在订单中点“开门”，时长从第一次开门算起。离开时请随手关灯、关门。')
  return { status: 1, product: { ...product, pics: [product.pic] }, pagecontent }
}

export function buy(ask: Ask) {
  const { proid, num = 1 } = ask.data
  const product = doorOf(proid)
  return { status: 1, product, couponList: amountCoupons(memberOf(ask), Number(product.price) * num) }
}

export function createOrder(ask: Ask) {
  const { proid, num, couponrid } = ask.data
  const [member, door] = [memberOf(ask), doorOf(proid)]
  // The number must arrive as a number: Number.isInteger turns down the text "3" as well as 0,
  // negative amounts and fractions.
  if (!(Number.isInteger(num) && num > 0)) refuse('请选择购买时长')
  const sum = Number(door.price) * num
  const coupon = chosenCoupon(amountCoupons(member, sum), couponrid)
  const reduction = worthOfCoupon(coupon, Math.round(sum * 100))
  // The coupon is spent before the order is placed, and what spend returns is kept on the order as
  // undo.
  const undo = spend(member, { coupons: [coupon] })
  return { status: 1, payorderid: place(member, { ...orderOf(door, num, reduction), undo }) }
}

export function open(ask: Ask) {
  const order = namedOrder(ask, 'cerberuse')
  if (![1, 2].includes(order.status)) refuse('该订单不能开门')
  // Set at the first opening only. Later openings keep that time, so 4 hours bought and opened 3
  // hours ago leave 1, however often the door was used.
  order.opened ??= now()
  // Comes after opened is set, since the time left can't be calculated without it.
  if (hoursLeft(order) <= 0) refuse('使用时长已用完')
  order.status = 2
  return { status: 1, msg: '门已打开，请进' }
}
