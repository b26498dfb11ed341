import { App, isRefused, toList, toNumber } from '@/app'
import type { RefundBase, RefundLine } from '@/records/refund'
import { isSeen, type Held } from './change-order'
import RefundForm from './refund-form.vue'

/** What of an order can still be paid back. */
interface Refundable {
  detail?: Pick<RefundBase, 'returnTotalprice'>
  prolist?: RefundLine[] | ''
}

/** The merchant gives back the money of an order of the shop, or of some of its goods. No other kind is known here. */
export async function refundOrder(held: Held) {
  const { page, order } = held
  if (!(await isSeen(held))) return
  const look = () => App.post<Refundable>('ApiAdminOrder/refundinit', { orderid: order.id })
  const answer = await App.showLoading(look)
  if (!answer) return
  if (isRefused(answer)) return App.error(answer.msg)
  // All other units have been given back, whoever asked for it.
  const lines = toList(answer.prolist).map((line) => ({
    ...line,
    refund_num: toNumber(line.num) - toNumber(line.canRefundNum),
  }))
  // A hurried second tap finds the form there.
  if (page.dialogs.length) return
  await page.openDialog(RefundForm, { held, lines, total: answer.detail?.returnTotalprice ?? '' })
}
