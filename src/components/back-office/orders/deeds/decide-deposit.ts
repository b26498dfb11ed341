/*
 * Turns a request for a deposit back into the word, the rows and the buttons that show it. Buttons
 * exist only while refund_status is 1. Refusing asks for a remark first and accepting for a
 * confirmation; both then go through page.act and share one check for a lost answer, which reads
 * the request again.
 */
import { App, assumed, filled, same, timeText, toNumber, yuan, type OpenPage } from '@/app'
import { askAndSend } from '@/components/forms/ask-and-send'
import type { Fact } from '@/components/orders/order-parts/fact'
import type { OrderButton } from '@/components/orders/order-actions/order-button'
import type { DepositRefund } from '@/records/refund'

export const refundWord = ({ refund_status }: DepositRefund) =>
  ({ 1: '待审核', 2: '已退款', '-1': '已驳回' })[toNumber(refund_status)] ?? ''

export const refundRows = (refund: DepositRefund): Fact[] => [
  ['订单编号', refund.ordernum],
  ['押金', filled`￥${yuan(refund.yajin_money)}`],
  ['申请时间', timeText(refund.apply_time)],
  ['退款时间', refund.refund_time],
  ['驳回原因', refund.refund_reason],
]

export function depositButtons(page: OpenPage, { id, refund_status }: DepositRefund): OrderButton[] {
  if (!same(refund_status, 1)) return []
  const module = 'ApiAdminHotelOrder'
  /** It stands so then. A colleague may have decided otherwise meanwhile. */
  const decided = (status: number) => ({
    then: 'reload' as const,
    // Refusing looks for -1 and accepting for 2. If accepting finds -1, a colleague's refusal,
    // this gives false instead of {}; a failed read gives no {} either.
    async lost() {
      const now = await App.report<{ detail?: DepositRefund }>(assumed.depositRefund, { id })
      return now && same(now.detail?.refund_status, status) && {}
    },
  })
  const refuse = () =>
    askAndSend(page, '驳回退押金', { id, placeholder: '请输入驳回原因', type: 'textarea' }, (remark) =>
      page.act(`${module}/refundYajinnopass`, { orderid: id, remark }, decided(-1)),
    )
  const accept = () =>
    void page.act(
      `${module}/refundYajinpass`,
      { orderid: id },
      { confirm: '确定要审核通过并退款吗?', ...decided(2) },
    )
  return [
    { text: '驳回', look: 'plain', run: () => void refuse() },
    { text: '同意退款', look: 'primary', run: accept },
  ]
}
