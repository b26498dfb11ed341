import { same, toNumber } from '@/app'
import type { DownlineOrder } from '@/records/commission'

type Mark = [text: string, look: 'paid' | 'unpaid' | 'done' | 'closed']

type States = Record<string, Mark>

const unpaid: Mark = ['待付款', 'unpaid']
const paid: Mark = ['已付款', 'paid']
const done: Mark = ['已完成', 'done']
const closed: Mark = ['已关闭', 'closed']

const shopStates: States = { 0: unpaid, 1: paid, 2: paid, 3: done, 4: closed }
/** Of a shop inside WeChat, whose orders have states of their own. */
const channelStates: States = {
  10: unpaid,
  20: paid,
  21: paid,
  30: paid,
  100: done,
  200: closed,
  250: closed,
}

/** How an order stands, and whether something of it has come back. */
export function marksOf(order: DownlineOrder, isChannel = false): Mark[] {
  const states = isChannel ? channelStates : shopStates
  const state = Object.keys(states).find((key) => same(key, order.status))
  const returned = isChannel ? order.finish_aftersale_sku_cnt : order.refund_money
  return [
    ...(state === undefined ? [] : [states[state]]),
    ...(toNumber(returned) > 0 ? [['退款/售后', 'closed'] as Mark] : []),
  ]
}
