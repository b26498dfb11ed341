import { cents, same, toNumber } from '@/app'
import type { CouponRecord } from '@/records/coupon'
import type { LineOrderDetail } from '@/records/line-order'
import type { Loose } from '@/records/loose'
import type { Door } from '@/records/door'

export interface DoorOrder extends LineOrderDetail {
  product?: { pic?: string }
  title?: string
  price?: Loose
  /** 1 and 3: for so many hours, `num`. */
  cid?: Loose
}

/** What so many hours come to, in cents, until the server has worked it out. */
export function doorPrice({ price }: Pick<Door, 'price'>, hours: number, coupon?: CouponRecord) {
  const goods = cents(price) * hours
  const rate = coupon && same(coupon.type, 10) ? 1 - toNumber(coupon.discount) / 100 : 0
  const reduction = rate ? Math.round(goods * rate) : Math.min(goods, cents(coupon?.money))
  return { goods, reduction, total: goods - reduction }
}
