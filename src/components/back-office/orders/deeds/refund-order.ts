import { App, isRefused, toList, toNumber } from '@/app'
import type { Held } from './change-order'
import RefundForm from './refund-form.vue'
import { askRefundable } from './refundable'

/** The merchant gives back the money of an order of the shop, or of some of its goods. No other kind is known here. */
export async function refundOrder(held: Held) {
  const { page, order } = held
  const answer = await App.showLoading(() => askRefundable(order.id))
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
