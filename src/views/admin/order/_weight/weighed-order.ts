import { cents, filled, isSet, same, t, toNumber, yuan } from '@/app'
import type { StaffOrder } from '@/components/back-office/orders/staff-order'
import { factWords, wordAt } from '@/components/orders/order-state'
import { refundStatus } from '@/components/orders/line-orders/order-states'
import type { Fact } from '@/components/orders/order-parts/fact'
import type { OrderDetail } from '@/records/order-detail'
import type { Loose } from '@/records/loose'
import type { OrderLineRecord } from '@/records/order'

/** Goods by weight: its price is that of a jin. */
export interface WeighedLine extends OrderLineRecord {
  /** What was ordered, in jin; `real_total_weight` is what was picked. */
  total_weight?: Loose
  real_totalprice?: Loose
}

/** Only what says so is sold by the piece. It keeps its price, as does what has gone back. */
export const isWeighed = ({ product_type = 2, num, refund_num }: WeighedLine) =>
  same(product_type, 2) && !(isSet(refund_num) && same(refund_num, num))

/** What the staff enter of a line. */
export type Weighed = Record<'real_sell_price' | 'real_total_weight', string>

/** What a line costs with that, in cents. One that stands as it came costs what the server says. */
export function lineTotal(line: WeighedLine, { real_sell_price, real_total_weight }: Weighed): number {
  const isSame =
    toNumber(real_sell_price) === toNumber(line.real_sell_price) &&
    toNumber(real_total_weight) === toNumber(line.real_total_weight) &&
    // Until something has been picked it costs what was ordered; once 0 is entered, nothing.
    !(real_total_weight && !toNumber(real_total_weight))
  return cents(isSame ? line.real_totalprice : toNumber(real_sell_price) * toNumber(real_total_weight))
}

/** What the order was paid with, and how it stands. */
export function factsOf(order: StaffOrder & OrderDetail): Fact[] {
  const less = (amount: unknown) => toNumber(amount) > 0 && `-￥${yuan(amount)}`
  return [
    ['订单金额', filled`￥${yuan(order.product_price)}`, 'red'],
    [`${t('会员')}折扣`, less(order.leveldk_money), 'red'],
    ['满减活动', less(order.manjian_money), 'red'],
    [`${t('优惠券')}抵扣`, less(order.coupon_money), 'red'],
    [`${t('积分')}抵扣`, less(order.scoredk_money), 'red'],
    [`${t('余额')}抵扣`, less(order.dec_money), 'red'],
    ['实付金额', filled`￥${yuan(order.totalprice)}`, 'red'],
    ['下单时间', order.createtime],
    ['订单状态', wordAt(order, { ...factWords, paid: '待发货' })],
    ['退款状态', refundStatus(order), 'red'],
    ['退款原因', refundStatus(order) && (order.refund_reason || '暂无'), 'red'],
    ['审核备注', order.refund_checkremark, 'red'],
    ['备注', order.remark, 'red'],
  ]
}
