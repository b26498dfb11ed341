import { same, t, toNumber } from '@/app'
import { isAt, payWays } from '@/components/orders/order-state'
import { nextWords } from '@/components/orders/line-orders/order-states'
import type { OrderDetail } from '@/records/order-detail'

/** What happens next. The time left to pay is the page's own. What isn't given back is still to come. */
export function bannerText(order: OrderDetail): string {
  const { refundingMoneyTotal, refundnum, procount } = order
  const isGivenBack = toNumber(refundingMoneyTotal) > 0 && toNumber(refundnum) >= toNumber(procount)
  return nextWords({ ...order, refund_status: isGivenBack ? 1 : 0 })
}

/** How the voucher of an unpaid bank transfer stands. */
export function transferText(order: OrderDetail): string {
  const { paytypeid, transfer_check } = order
  if (!isAt(order, 'unpaid') || !same(paytypeid, payWays.transfer)) return ''
  const states: Record<string, string> = { 1: '后请上传付款凭证', 0: '待审核', '-1': '已驳回' }
  return t('转账汇款') + (states[String(transfer_check)] ?? '')
}
