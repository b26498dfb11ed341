import type { Fields } from '../ask'
import { timeText } from '../texts'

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
  mid: number
  bid: number
  ordernum: string
  /** 0 unpaid, 1 paid, 2 shipped, 3 completed, 4 closed, 8 awaiting pickup. */
  status: number
  payorderid: number
  totalprice: string
  prolist: OrderLine[]
  createtime: string
}

export const orders: Order[] = []

type NewOrder = Fields & Pick<Order, 'mid' | 'bid' | 'totalprice' | 'prolist'>

export function placeOrder(order: NewOrder): Order {
  const id = orders.length + 1
  const now = new Date().toISOString()
  const ordernum = now.replace(/\D/g, '').slice(0, 14) + String(id).padStart(4, '0')
  const placed = { ...order, id, ordernum, status: 0, payorderid: 0, createtime: timeText() }
  orders.push(placed)
  return placed
}
