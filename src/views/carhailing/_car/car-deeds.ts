import { isOn, type OpenPage } from '@/app'
import AgreementText from '@/components/forms/agreement/agreement-text.vue'
import { linkOf } from '@/components/goods/selling-lines/lines'
import type { Deeds } from '@/components/orders/line-orders/deeds'
import { hireDeeds } from '@/components/orders/line-orders/hire-rules'
import type { CarOrder } from './car'

/** What the operator says of refunds, beside the orders. */
export interface RefundTerms {
  sysset?: { refund_desc_status?: number | string; refund_desc?: string } | ''
}

/** Whoever wants their money back reads the terms first, each time. */
async function askRefund(page: OpenPage, { id, totalprice = '' }: CarOrder, { sysset }: RefundTerms) {
  if (sysset && isOn(sysset.refund_desc_status)) {
    const terms = { name: '退款说明', content: sysset.refund_desc ?? '', refusal: '取消' }
    if (!(await page.openDialog<boolean>(AgreementText, terms))) return
  }
  page.goto(linkOf('carhailing', 'refund', { orderid: id, price: totalprice }))
}

/** What can be done with an order. */
export const carDeeds = (page: OpenPage, order: CarOrder, terms: RefundTerms): Deeds =>
  hireDeeds(order).map((deed) =>
    deed === 'refund' ? { text: '申请退款', run: () => askRefund(page, order, terms) } : deed,
  )
