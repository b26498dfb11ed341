import type { Fields } from '../ask'
import { couponForStaff } from '../coupons/coupons'
import { freeOrders } from '../free-orders/free-orders'
import type { Member } from '../members'
import { pickupStore } from '../merchants/stores'
import { allOrders, type HeldOrder } from '../orders/all-orders'
import { complete } from '../orders/order'
import { deskOrders } from '../till/desk-orders'

/** What a customer's code stands for. */
export interface Meant {
  member: Member
  bid: number
  /** The store that hands it over, where one was chosen. */
  mdid?: number
  /** What the log of the staff says of it. */
  title: string
  /** As the screen shows it. */
  record: Fields
  /** Why it can't be verified. */
  fault?: string
  use(count: number): void
}

/** The code names the order itself, but for single goods and what is no order. */
export function meantBy({ type, co, hxnum }: Fields): Meant | undefined {
  const code = String(co ?? '')
  const count = Number(hxnum) || 1
  if (type === 'shopproduct') return oneGood('shop', code, count)
  if (type === 'gift_bag_goods') return oneGood('giftbag', code, count)
  if (type === 'coupon') return coupon(code, count)
  if (type === 'business_miandan') return freeOrder(code)
  return wholeOrder(String(type ?? ''), code)
}

/** The words of codes leave out no "_", those of lines do. */
const plain = (type: string) => (type.startsWith('restaurant') ? type : type.replace('_', ''))

const faultOf = ({ status, refund_status, waits }: Fields, over = 3) =>
  (status === 0 && '订单未付款') ||
  (status === over && '该订单已核销') ||
  (status > 3 && status !== 8 && status !== 12 && '订单已关闭') ||
  (refund_status === 1 && '订单正在申请退款') ||
  (waits && '活动还没有成团') ||
  undefined

/** An order as the screen shows it: with its buyer and store, and all its goods in a list. */
function shown({ order, member }: Omit<HeldOrder, 'remove'>): Fields {
  const { id: mid, nickname, headimg } = member
  const { propic: pic, proname: name, ggname, sell_price, num = 1 } = order as Fields
  return {
    ...order,
    mid,
    nickname,
    headimg,
    title: order.title ?? name,
    prolist: order.prolist ?? [{ pic, name, ggname, sell_price, num }],
    storeinfo: pickupStore(order),
    disprice: order.leveldk_money ?? 0,
    jianmoney: order.manjian_money ?? 0,
    couponmoney: order.coupon_money ?? 0,
    scoredk: order.scoredk_money ?? 0,
  }
}

/** Orders that a code may name, also those that a cash desk has rung up. */
const ordersOf = (type: string): Omit<HeldOrder, 'remove'>[] =>
  type === 'shop' ? [...allOrders(type), ...rungUp()] : allOrders(type)

const rungUp = () =>
  deskOrders.entries.flatMap(([member, { rows }]) => rows.map((order) => ({ type: 'shop', member, order })))

const namesOf = ({ order: { proname, prolist = [] } }: Pick<HeldOrder, 'order'>): string =>
  proname ?? prolist.map(({ name }: Fields) => name).join('、')

function wholeOrder(type: string, co: string): Meant | undefined {
  const held = ordersOf(plain(type) || 'none').find(({ order }) => order.ordernum === co)
  if (!held) return undefined
  const { order, member } = held
  const { bid, mdid } = order
  return {
    member,
    bid,
    mdid,
    title: namesOf(held),
    record: shown(held),
    fault: faultOf(order),
    use() {
      order.prolist?.forEach((line: Fields) => (line.hexiao_num = line.num - (line.refund_num ?? 0)))
      hand(held)
    },
  }
}

/** One stage of an order that is delivered again and again, or all of it. */
function hand({ order, member }: { order: Fields; member: Member }) {
  order.handled = true
  const ready = order.stages?.find(({ status }: Fields) => status === 2)
  if (ready) complete(ready, member)
  if (ready && order.stages.some(({ status }: Fields) => status !== 3)) order.handled = false
  else complete(order, member)
}

/** Units that are still to be handed over; what was paid back isn't. */
const leftOf = ({ num, hexiao_num = 0, refund_num = 0 }: Fields) => num - hexiao_num - refund_num

/** Some units of one good; with the last one the order is done. */
function oneGood(type: string, co: string, count: number): Meant | undefined {
  for (const held of ordersOf(type)) {
    const { order, member } = held
    const ogdata = order.prolist?.find(({ hexiao_code }: Fields) => hexiao_code && hexiao_code === co)
    if (!ogdata) continue
    const { bid, mdid } = order
    const left = leftOf(ogdata)
    return {
      member,
      bid,
      mdid,
      title: ogdata.name,
      record: { ...shown(held), ogdata: { hexiao_num: 0, ...ogdata }, hxnum: count },
      fault: faultOf(order) ?? (count > left ? `只剩${left}件可以核销` : undefined),
      use() {
        ogdata.hexiao_num = (ogdata.hexiao_num ?? 0) + count
        order.handled = true
        if (order.prolist.every((line: Fields) => leftOf(line) <= 0)) hand(held)
      },
    }
  }
  return undefined
}

function coupon(co: string, count: number): Meant | undefined {
  const held = couponForStaff(co)
  return held && { ...held, title: held.record.couponname, use: () => held.use(count) }
}

function freeOrder(co: string): Meant | undefined {
  for (const [member, { rows }] of freeOrders.entries) {
    const order = rows.find(({ ordernum }) => ordernum === co)
    if (!order) continue
    const { bid, proname: title, num, status } = order
    return {
      member,
      bid,
      title,
      record: { title, num },
      fault: status ? '该免单券已使用' : undefined,
      use: () => void (order.status = 1),
    }
  }
  return undefined
}
