/*
 * Types order replies: one order and the list of them, instalments, the invoice, refunds and
 * handed orders. A refund has two kinds of line: refundinit gives RefundLine for one that is being
 * set up, refundDetail gives OrderLineRecord.
 */
import type { HandedOrder, InstalmentPeriod, OrderLineRecord, OrderRecord } from '@/records/order'
import type { DetailAnswer } from '@/records/order-detail'
import type { Loose } from '@/records/loose'
import type { RefundRecord, RefundBase, RefundLine } from '@/records/refund'

export interface OrdersAnswers {
  'ApiOrder/detail': DetailAnswer
  'ApiOrder/getFenqidata': {
    data: InstalmentPeriod[]
  }
  'ApiOrder/invoice': {
    /** What the member asked for with the order. */
    invoice: Partial<
      Record<
        | 'invoice_type'
        | 'name_type'
        | 'invoice_name'
        | 'tax_no'
        | 'address'
        | 'tel'
        | 'bank_name'
        | 'bank_account'
        | 'mobile'
        | 'email',
        Loose
      >
    >
    /**
     * Declared as a string, so the compiler rejects a strict comparison with a number.
     */
    state: string
    /** The issued invoice. */
    pic?: string
  }
  'ApiOrder/orderlist': {
    datalist: OrderRecord[] | ''
    /** Missing: it can. */
    canrefund?: Loose
    showprice_dollar?: boolean
    mendian_no_select?: Loose
  }
  'ApiOrder/refundDetail': {
    show_return_component?: number
    /**
     * Optional while prolist is required, so the lines can be there without the refund.
     */
    detail?: RefundRecord
    prolist: OrderLineRecord[]
    expressdata: string[]
  }
  'ApiOrder/refundinit': {
    detail: RefundBase
    prolist: RefundLine[]
  }
  'ApiOrder/refundList': { datalist: RefundRecord[] | '' }
  'ApiOrder/uploadcard': {
    /**
     * Card demands all three of its fields; here each can be missing, so an unfinished one fits
     * too.
     */
    data?: Partial<Card>
  }
  'ApiTransferOrderParentCheck/orderdetail': {
    detail: HandedOrder
  }
  'ApiTransferOrderParentCheck/orderlist': { datalist: HandedOrder[] | '' }
}

export interface Card {
  realname: string
  usercard: string
  pics: string[]
}
