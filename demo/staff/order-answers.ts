import { pageOf, refuse, type Ask, type Fields } from '../ask'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { pickupStore } from '../merchants/stores'
import { allOrders, heldOrder, type HeldOrder } from '../orders/all-orders'
import { timeLeft } from '../orders/order'
import { couriers as parcelCouriers } from '../orders/tracking'
import { isTheirs, staffOf, type Workplace } from './staff'

/** Who has bought, as the staff see it. */
export const buyerOf = ({ id: mid, nickname, headimg, tel }: Member): Fields => ({
  mid,
  nickname,
  headimg,
  member: { nickname, headimg, tel },
})

/** An order as lists of the staff show it: with its buyer. */
export const shown = ({ order, member }: HeldOrder): Fields => ({
  remark: '',
  ...order,
  ...buyerOf(member),
  binfo: sellerOf(Number(order.bid)),
})

/** The kinds of orders that the staff have lists of; the others are the operator's business alone. */
export const listed = new Set<string>()

/** Under "10" stand those whose buyers wait for their money. */
const isUnder = ({ status, refund_status }: Fields, st: string) =>
  st === 'all' || (st === '10' ? refund_status === 1 : status === Number(st) || (st === '1' && status === 8))

const namesIn = ({ order: { ordernum, proname = '', prolist = [], linkman = '' }, member }: HeldOrder) =>
  [ordernum, proname, linkman, member.nickname, member.tel, ...prolist.map(({ name }: Fields) => name)].join(
    ' ',
  )

/** The orders that somebody looks after, as far as they are asked for. */
export function ordersFor(own: Workplace, type: string, { data }: Ask): HeldOrder[] {
  const { st = 'all', keyword = '', mid = '' } = data
  return allOrders(type).filter(
    (held) =>
      isTheirs(own, held.order) &&
      isUnder(held.order, String(st)) &&
      (!mid || held.member.id === Number(mid)) &&
      namesIn(held).includes(keyword),
  )
}

export const couriers = [...parcelCouriers, '同城配送']

interface Told {
  /** What a line tells the staff of an order beside the usual. */
  more?: (held: HeldOrder) => Fields
  /** What is said beside the orders. */
  beside?: Fields
}

/** The answers that the staff get of a line's orders: all of them, and one. */
export function ordersOf(type: string, { more = () => ({}), beside }: Told = {}) {
  listed.add(type)
  return {
    list(ask: Ask) {
      const found = ordersFor(staffOf(ask, 'order'), type, ask)
      const datalist = pageOf(found, ask).map((held) => ({ ...shown(held), ...more(held) }))
      return { status: 1, datalist, ...beside }
    },

    detail(ask: Ask) {
      const held = heldOrder(ask, type)
      const { order } = held
      return {
        status: 1,
        detail: { ...shown(held), ...more(held) },
        prolist: order.prolist ?? [],
        storeinfo: pickupStore(order),
        expressdata: couriers,
        shopset: {},
        codtxt: '货到付款',
        lefttime: timeLeft(order),
        ...beside,
      }
    },
  }
}

/** Refuses to go on with what may have to be paid back. */
export function checkKept({ refund_status }: Fields) {
  if (refund_status === 1) refuse('买家正在申请退款，请先处理退款')
}

/** Refuses to send what isn't paid, waits for its team, or may have to be paid back. */
export function checkSendable(order: Fields) {
  if (order.status !== 1) refuse('订单状态已变化，请刷新后再试')
  if (order.waits) refuse('还没有成团，不能发货')
  checkKept(order)
}

/** A step that the staff take with an order; `from` are the states in which it can be taken. */
export const step =
  (msg: string, from: number[], change: (held: HeldOrder, ask: Ask) => void, type?: string) => (ask: Ask) => {
    const held = heldOrder(ask, type)
    if (!from.includes(held.order.status)) refuse('订单状态已变化，请刷新后再试')
    change(held, ask)
    return { status: 1, msg }
  }
