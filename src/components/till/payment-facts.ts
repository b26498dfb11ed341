import { filled, isSet, t, toNumber, yuan } from '@/app'
import type { Fact } from '@/components/orders/order-parts/fact'
import type { TillPayment } from '@/records/till'

/** What is known of a payment at a till beside its state and what was paid, for `FactRows`: customer and staff read the same. */
export function paymentFacts(payment: TillPayment, store?: string, coupon?: string): Fact[] {
  const off = (amount: unknown) => (toNumber(amount) > 0 ? `-￥${yuan(amount)}` : '')
  const { status, paytime, couponrid, couponmoney } = payment
  return [
    ['订单编号', payment.ordernum],
    ['支付单号', payment.paynum],
    ['付款门店', store],
    ['付款金额', filled`￥${yuan(payment.money)}`],
    ['付款方式', payment.paytype],
    ['付款时间', isSet(status) ? paytime : ''],
    [`${t('会员')}折扣`, off(payment.disprice)],
    [`${t('积分')}抵扣`, off(payment.scoredk)],
    [`${t('优惠券')}抵扣`, isSet(couponrid) ? filled`-￥${yuan(couponmoney)}` : ''],
    [`${t('优惠券')}名称`, coupon],
    ['订单备注', payment.remark],
  ]
}
