import { cashierLink, thisPage } from '@/app'
import { topPage } from '@/app/page-stack'
import { showMessage } from '@/app/pushed-message'
import type { Cashier } from './use-cashier'

/** The checkout is gone, so that the goods seem to be lost for who leaves without paying. Pages of orders show them. */
export function tellUnpaid({ record, isUnsure, isOver }: Cashier) {
  const page = thisPage()
  page.onClose(() => {
    const isOrder = !!record.value?.detailurl && !/order/i.test(topPage()?.path ?? '')
    if (!isOrder || isOver.value || isUnsure.value) return
    const title = '订单还没有付款，已为您保留'
    const desc = '点这里继续支付，也可以稍后在订单里支付'
    showMessage({ type: 'notice', data: { title, desc, tourl: cashierLink(page.opt.id) } })
  })
}
