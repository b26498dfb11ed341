import type { HandedOrder, InstalmentPeriod, OrderLineRecord, OrderRecord } from '@/records/order'
import type { DetailAnswer } from '@/records/order-detail'
import type { Loose } from '@/records/loose'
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
