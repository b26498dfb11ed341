import type { Tabs } from '@/components/lists/tabs'
import { orderAmounts } from '@/components/orders/line-orders/order-amounts'
import { paidRows, timesOf } from '@/components/orders/line-orders/order-states'
import { tabsOf, wordAt, type OrderState } from '@/components/orders/order-state'
import type { Fact } from '@/components/orders/order-parts/fact'
import { visitWords, type Family } from './families'
import { staffDeeds, visitDeeds, type Deeds } from './staff-deeds'
import { asksRefund, staffState, type StaffOrder } from './staff-order'

/** What the staff are told of an order and do with it, where its kind doesn't say otherwise. */
interface Manner {
  tabs: Tabs
  deeds(order: StaffOrder): Deeds
  /** How it stands, in a word. */
  state(order: StaffOrder): string
  /** When it was made and paid, and what came then. */
  facts(order: StaffOrder): Fact[]
  amounts(order: StaffOrder, answer: object): Fact[]
}

const parcel: Manner = {
  tabs: { 0: '待付款', 1: '待发货', 2: '待收货', 3: '已完成', 4: '已关闭' },
  deeds: staffDeeds,
  state: staffState,
  facts: timesOf,
  amounts: orderAmounts,
}

const visit = (words: Partial<Record<OrderState, string>>): Manner => ({
  tabs: tabsOf(words),
  deeds: visitDeeds,
  state: (order) => (asksRefund(order) ? '退款待审核' : wordAt(order, words)),
  facts: ({ createtime, paytime, collect_time }) => [
    ['下单时间', createtime],
    ['支付时间', paytime],
    ['完成时间', collect_time],
  ],
  amounts: paidRows,
})

export function mannerOf(family: Family): Manner {
  const words = visitWords(family)
  return words ? visit(words) : parcel
}
