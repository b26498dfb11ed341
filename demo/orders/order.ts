import type { Fields } from '../ask'
import { callOff } from '../field-work/jobs'
import type { Spec } from '../goods/specs'
import type { Member } from '../members'
import { fromCents, secondsOf, timeText } from '../texts'
import { keepPromises, promisedFor } from './promises'

/** One line of an order, as the server sends it. */
export interface OrderLine extends Fields {
  id: number
  proid: number
  ggid: number
  name: string
  ggname: string
  pic: string
  sell_price: string
  num: number
}

/** An order as the server sends it, with whatever further fields its pages read. */
export interface Order extends Fields {
  id: number
  bid: number
  ordernum: string
  /** 0 unpaid, 1 paid, 2 shipped, 3 completed, 4 closed, 8 awaiting pickup. */
  status: number
  payorderid: number
  totalprice: string
  prolist: OrderLine[]
  createtime: string
}

let lastLine = 0

/** The price is the spec's unless said, in cents. */
export function lineOf({ good, id, name, price }: Spec, num: number, cents = price * 100): OrderLine {
  return {
    id: ++lastLine,
    proid: good.id,
    ggid: id,
    name: good.name,
    ggname: name || '默认规格',
    pic: `/upload/${good.pic}`,
    sell_price: fromCents(cents),
    num,
    ...promisedFor(good.price),
  }
}

let lastOrder = 0

/** What buyers know an order by: when it was made, and a count. */
export function orderNumber(made = new Date()): string {
  return timeText(made).replace(/\D/g, '') + String(++lastOrder).padStart(4, '0')
}

/** An order that has just been made; only its id is still to come. */
export function newOrder(entry: Fields & Pick<Order, 'bid' | 'totalprice' | 'prolist'>) {
  // Goods to be fetched have a code for each line as well.
  for (const line of entry.prolist) line.hexiao_code = entry.freight_type === 1 ? `L${line.id}` : ''
  return { status: 0, payorderid: 0, createtime: timeText(), ...entry, ordernum: orderNumber() }
}

const timeToPay = 1800

/** Seconds that an order still waits for its payment. */
export function timeLeft({ status, createtime }: Pick<Order, 'status' | 'createtime'>): number {
  const age = Math.round(Date.now() / 1000 - secondsOf(createtime))
  return status === 0 ? Math.max(0, timeToPay - age) : 0
}

/** Its buyer has it. */
export function complete(order: Fields, buyer: Member) {
  Object.assign(order, { status: 3, collect_time: timeText() })
  callOff(order.jobid)
  keepPromises(order, buyer)
}
