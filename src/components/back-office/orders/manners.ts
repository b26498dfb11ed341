import { hireTitle } from '@/components/orders/line-orders/hire-rules'
import { timesOf } from '@/components/orders/line-orders/order-states'
import type { Fact } from '@/components/orders/order-parts/fact'
import { isVisit, type Family } from './families'
import { staffDeeds, visitDeeds, type Deeds } from './staff-deeds'
import { staffState, type StaffOrder } from './staff-order'

/** What the staff are told of an order and do with it, where its kind doesn't say otherwise. */
interface Manner {
  deeds(order: StaffOrder): Deeds
  /** How it stands, in a word. */
  state(order: StaffOrder): string
  /** When it was made and paid, and what came then. */
  facts(order: StaffOrder): Fact[]
  /** Its buyer has an address to which something goes, or a store at which it is fetched. */
  delivers: boolean
}

const parcel: Manner = { deeds: staffDeeds, state: staffState, facts: timesOf, delivers: true }
const visit: Manner = {
  deeds: visitDeeds,
  state: hireTitle,
  facts: ({ linkman, tel, createtime, paytime }) => [
    ['联系人', linkman],
    ['联系电话', tel],
    ['下单时间', createtime],
    ['支付时间', paytime],
  ],
  delivers: false,
}

export const mannerOf = (family: Family) => (isVisit(family) ? visit : parcel)
