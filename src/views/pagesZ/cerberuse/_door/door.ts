import { cents, same, toNumber } from '@/app'
import { isAt, isRefundable, type Deeds } from '@/components/orders/line-orders/deeds'
import type { CouponRecord } from '@/records/coupon'
import type { LineOrderDetail } from '@/records/line-order'

type Loose = number | string

/** A door that opens from the app. */
export interface Door {
  id: Loose
  pic?: string
  title: string
  /** Yuan for an hour. */
  price?: Loose
}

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

export function doorState(order: Pick<DoorOrder, 'status' | 'refund_status'>): string {
  if (isAt(order, 1)) return same(order.refund_status, 1) ? '退款审核中' : '已付款'
  return { 0: '待付款', 2: '进行中', 3: '已完成', 4: '已关闭' }[toNumber(order.status)] ?? ''
}

/** What can be done with an order, beside looking at it. */
export function doorDeeds(order: DoorOrder): Deeds {
  const isFree = !toNumber(order.totalprice)
  return [
    ...(isAt(order, 0) ? (['close', 'pay'] as const) : []),
    isAt(order, 1) && isFree && 'closePaid',
    isAt(order, 1) && !isFree && isRefundable(order) && 'refund',
    isAt(order, 3, 4) && 'remove',
  ]
}
