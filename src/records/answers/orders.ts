import type { DetailAnswer } from '@/records/order-detail'
import type { Loose } from '@/records/loose'
import type { OrderLineRecord, InstalmentPeriod, OrderRecord } from '@/records/order'
import type { RefundRecord, RefundBase, RefundLine } from '@/records/refund'

export interface OrdersAnswers {
  'ApiOrder/detail': DetailAnswer
  'ApiOrder/getFenqidata': {
    data: InstalmentPeriod[]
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
    data?: Partial<Card>
  }
}

/** What an order needs to know of its buyer before it can be sent: name, number and pictures of the identity card. */
export interface Card {
  realname: string
  usercard: string
  pics: string[]
}
