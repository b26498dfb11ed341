/*
 * Types the answers about till payments and cashier orders, keyed by endpoint, with separate
 * payment records for staff and for members. A store or coupon that doesn't apply can be '' as
 * well as absent.
 */
import type { DeskOrder } from '@/records/order'
import type { Loose } from '@/records/loose'
import type { StaffPayment, TillPayment, TillRecord } from '@/records/till'

export interface TillAnswers {
  'ApiAdminMaidan/index': {
    /**
     * Each series can be missing or '' independently of the others, so check all three before
     * drawing.
     */
    chartdata?: { xData?: string[] | ''; yData?: Loose[] | ''; yData1?: Loose[] | '' }
    paytypelist?: { paytype?: string; money?: Loose; count?: Loose }[] | ''
    /** The period in words. */
    curdate?: string
  }
  'ApiAdminMaidan/maidandetail': {
    detail: StaffPayment
    member?: { headimg?: string; nickname?: string }
    mendian?: { name?: string } | ''
    couponrecord?: { couponname?: string } | ''
    canrefund?: Loose | boolean
  }
  'ApiAdminMaidan/maidanlog': {
    data: Day[] | ''
    canrefund?: Loose | boolean
  }
  'ApiMaidan/maidan': TillRecord
  'ApiMaidan/maidandetail': {
    detail: TillPayment
    mendian?: { name?: string } | ''
    couponrecord?: { couponname?: string } | ''
  }
  'ApiMaidan/maidanlog': {
    data: TillPayment[] | ''
    canrefund?: unknown
  }
  'ApiOrder/getCashierOrder': {
    datalist: DeskOrder[] | ''
    showprice_dollar?: unknown
  }
  'ApiOrder/getCashierOrderDetail': {
    detail: DeskOrder
    showprice_dollar?: unknown
  }
}

/**
 * The staff's log is nested: days first, then the payments of each, and both levels can be ''.
 */
interface Day {
  date: string
  datelist: StaffPayment[] | ''
}
