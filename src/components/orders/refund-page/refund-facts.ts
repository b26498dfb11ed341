import { yuan } from '@/app'
import type { Fact } from '@/components/orders/order-parts/fact'
import type { RefundRecord } from '@/records/refund'

/** What is known of a request for the money of an order. */
export const refundFacts = (refund: RefundRecord): Fact[] => [
  ['退款金额', `￥${yuan(refund.refund_money)}`],
  ['退款编号', refund.refund_ordernum],
  ['申请时间', refund.createtime],
  ['退款类型', refund.refund_type_label],
  ['退款原因', refund.refund_reason],
  ['审核备注', refund.refund_checkremark],
]
