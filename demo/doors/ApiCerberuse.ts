import { memberOf, pageOf, refuse, type Ask, type Fields } from '../ask'
import { couponsOf, isForAll, useCoupon } from '../coupons/coupons'
import type { Member } from '../members'
import { lineOrders, lineOrdersOf } from '../orders/line-orders'
import { block, pageOfBlocks } from '../pages/blocks'
import { yuan } from '../texts'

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
  samples: () => [{ ...orderOf(doors[1], 3), status: 3 }],
  // Whoever has been inside leaves before they look again.
  next(order) {
    if (order.status === 2) order.status = 3
  },
})
export const { orderlist, orderdetail, closeOrder, delOrder, refund } = endpoints

const doorOf = (id: unknown) => doors.find((door) => door.id === Number(id)) ?? refuse('门店不存在')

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
    totalprice: yuan(cents),
  }
}

export function getlist(ask: Ask) {
  const { keyword = '' } = ask.data
  return {
    status: 1,
    data: pageOf(
      doors.filter(({ title }) => title.includes(keyword)),
      ask,
    ),
  }
}

export function detail({ data }: Ask) {
  const product = doorOf(data.id)
  const rules = '付款后在订单中点“开门”，时长从第一次开门算起。离开时请随手关灯、关门。'
  const pagecontent = pageOfBlocks(
    block('text', { content: rules, padding_x: 12, padding_y: 6, fontsize: 14 }),
  )
  return { status: 1, product: { ...product, pics: [product.pic] }, pagecontent }
}

/** Those that take off an amount. */
const amountCoupons = (member: Member, sum: number): Fields[] =>
  couponsOf(member, 0).filter(
    (coupon) => isForAll(coupon) && coupon.type === 1 && sum >= Number(coupon.minprice ?? 0),
  )

export function buy(ask: Ask) {
  const { proid, num = 1 } = ask.data
  const product = doorOf(proid)
  return { status: 1, product, couponList: amountCoupons(memberOf(ask), Number(product.price) * num) }
}

export function createOrder(ask: Ask) {
  const { proid, num, couponrid } = ask.data
  const [member, door] = [memberOf(ask), doorOf(proid)]
  if (!(Number.isInteger(num) && num > 0)) refuse('请选择购买时长')
  const sum = Number(door.price) * num
  const coupon = couponrid ? amountCoupons(member, sum).find(({ id }) => id === Number(couponrid)) : undefined
  if (couponrid && !coupon) refuse('优惠券不可用')
  if (coupon) useCoupon(member, coupon.id)
  const reduction = Math.round(Math.min(coupon?.money ?? 0, sum) * 100)
  return { status: 1, payorderid: place(member, orderOf(door, num, reduction)) }
}

export function open(ask: Ask) {
  const order = lineOrdersOf(ask, 'cerberuse').find(({ id }) => id === Number(ask.data.orderid))
  if (!order || ![1, 2].includes(order.status)) refuse('该订单不能开门')
  order.status = 2
  return { status: 1, msg: '门已打开，请进' }
}
