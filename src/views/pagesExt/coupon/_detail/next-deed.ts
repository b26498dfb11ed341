import { same, toList, toNumber } from '@/app'
import { goodsLink } from '@/components/goods/couponlist/coupon-words'
import { whyNot } from '@/components/goods/couponlist/take-coupon'
import type { CouponRecord, OwnCoupon } from '@/records/coupon'

/** Who looks at a coupon, and how they came to it. */
interface Viewer {
  mid: number | string
  /** Who has shared the page. */
  pid?: string
  /** The record that the page was opened for. */
  rid?: string
}

/**
 * take: it is on offer; receive: another member hands it over; open: a pack; use: in the shop; show: a store
 * takes it by its code.
 */
type Deed = 'take' | 'receive' | 'open' | 'use' | 'show'

/** A record is the viewer's own unless it names somebody else, or somebody else has handed it over. */
export function isOwn({ mid: owner }: OwnCoupon, { mid, pid, rid }: Viewer): boolean {
  const giver = toNumber(rid) && toNumber(pid)
  return same(owner ?? (giver || mid), mid)
}

/** What the viewer can do next; nothing with what has been used or has expired. */
export function nextDeed(
  coupon: CouponRecord,
  record: OwnCoupon | undefined,
  viewer: Viewer,
): Deed | undefined {
  if (!record) return 'take'
  const isSpent = toNumber(record.status) !== 0
  if (!isOwn(record, viewer)) return isSpent ? 'take' : 'receive'
  // Who comes from what is on offer may want another one.
  if (!toNumber(viewer.rid) && !whyNot(coupon)) return 'take'
  if (isSpent) return undefined
  if (toList(coupon.pack).length) return 'open'
  if (goodsLink(coupon)) return 'use'
  // A pack may not say what it holds.
  return same(coupon.type, 3) || record.hexiaoqr || record.cashdesk_hexiaoqr ? 'show' : 'open'
}
