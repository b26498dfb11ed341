import { same } from '@/app'
import type { Loose } from '@/records/loose'

/** What the staff are asked for a kind of coupon. */
export interface CouponKind {
  type: number
  name: string
  /** What it is worth, if that is an amount. */
  worth?: 'money' | 'discount' | 'limit_count'
  /** It counts from an amount on. */
  threshold?: boolean
  /** It gives certain goods, so many of each. */
  gives?: boolean
}

const amounts: CouponKind[] = [
  { type: 1, name: '代金券', worth: 'money', threshold: true },
  { type: 10, name: '折扣券', worth: 'discount', threshold: true },
  { type: 4, name: '运费券', threshold: true },
]

/** The kinds that can be made. */
export const madeKinds = {
  shop: [
    ...amounts,
    { type: 3, name: '计次券', worth: 'limit_count' },
    { type: 11, name: '兑换券', gives: true },
  ] satisfies CouponKind[] as CouponKind[],
  restaurant: amounts,
}

/** Kinds that come from elsewhere, and that are changed here alone. */
const others: CouponKind[] = [
  { type: 5, name: '现金券', worth: 'money', threshold: true },
  { type: 51, name: '收银券', worth: 'money', threshold: true },
]

export const kindOf = (type: Loose | undefined): CouponKind | undefined =>
  [...madeKinds.shop, ...others].find((kind) => same(kind.type, type))
