import { ref, watch } from 'vue'
import { App, isRefused, thisPage, type OpenPage } from '@/app'
import { topPage } from '@/app/page-stack'
import { roadOf } from './roads'
import type { Cashier } from './use-cashier'
import { useEnding } from './use-ending'

/** Payments on web pages, which don't tell the app how they went: what happens when the member is back. */
export function useWebPayment(cashier: Cashier, once: (step: () => unknown) => void) {
  const page = thisPage()
  const { finish, leave } = useEnding(cashier)
  /** A web address over the cashier, until it closes. */
  const webPage = ref('')
  let opened: OpenPage | undefined

  async function payOnWebPage(orderid: number | string, typeid: '23' | '24') {
    await App.goto(`/pages/index/webView2?orderid=${orderid}&typeid=${typeid}`)
    if (typeid === '23') opened = topPage()
  }

  watch(cashier.record, () => {
    if (page.opt.paypal === 'success') once(confirmPaypal)
    // Nobody has paid on a page that didn't open.
    if (opened?.closed && opened.isload) once(askWhetherPaid)
    if (opened?.closed) opened = undefined
  })

  async function confirmPaypal() {
    const { id, paymentId, PayerID } = page.opt
    const ask = () => App.post('ApiPay/paypalRedirect', { orderid: id, paymentId, PayerID })
    const answer = await App.showLoading(ask, '支付中')
    if (!answer) return
    if (isRefused(answer, '1')) return App.error(answer.msg)
    App.success(answer.msg)
    await finish(roadOf('51')!.extras)
  }

  async function askWhetherPaid() {
    if (await App.confirm('是否已完成支付', { title: '支付确认' })) await leave()
  }

  return { webPage, payOnWebPage }
}
