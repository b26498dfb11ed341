/*
 * Gives the shape of an order with its lines, and the list for orders, empty at the start.
 */
import type { Good } from './goods'

export interface OrderLine {
  good: Good
  spec: string
  num: number
}

export interface Order {
  id: number
  mid: number
  /** 0 unpaid, 1 paid, 2 shipped, 3 completed, 4 closed. */
  status: number
  lines: OrderLine[]
  total: number
  created: number
}

export const orders: Order[] = []
