import type { Tabs } from '@/components/lists/tabs'
import { orderAmounts } from '@/components/orders/line-orders/order-amounts'
import { paidRows, timesOf } from '@/components/orders/line-orders/order-states'
import { staffWords, tabsOf, wordAt, type OrderState } from '@/components/orders/order-state'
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
  tabs: { ...tabsOf(staffWords, 'unpaid', 'paid', 'done', 'closed'), 2: '待收货' },
  deeds: staffDeeds,
  state: staffState,
  facts: timesOf,
  amounts: orderAmounts,
}

function visit(own: Partial<Record<OrderState, string>>): Manner {
  const words = { ...staffWords, underway: '进行中', ...own }
  return {
    tabs: tabsOf(words, ...(Object.keys(own) as OrderState[])),
    deeds: visitDeeds,
    state: (order) => (asksRefund(order) ? '退款待审核' : wordAt(order, words)),
    facts: ({ createtime, paytime, collect_time }) => [
      ['下单时间', createtime],
      ['支付时间', paytime],
      ['完成时间', collect_time],
    ],
    amounts: paidRows,
  }
}

export function mannerOf(family: Family): Manner {
  const own = visitWords(family)
  return own ? visit(own) : parcel
}
