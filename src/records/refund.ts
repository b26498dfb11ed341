import type { Loose } from '@/records/loose'
import type { OrderLineRecord } from '@/records/order'

/** One refund request for a shop order. */
export interface RefundRecord {
  id: Loose
  orderid?: Loose
  bid: Loose
  binfo?: { name: string; logo?: string }
  /** 0 cancelled, 1 under review, 2 refunded, 3 rejected, 4 approved with goods to be returned. */
  refund_status: Loose
  refund_money: Loose
  refund_type_label: string
  refund_ordernum?: string
  refund_reason?: string
  refund_checkremark?: string
  refund_pics?: string[] | ''
  createtime?: string
  /** The member has reported the parcel of returned goods. */
  isexpress?: unknown
  /** Where the goods go back to. */
  return_address?: { name: string; tel: string; address: string; latitude?: Loose; longitude?: Loose }
  /** The member may confirm the receipt of the order now. */
  can_collect?: unknown
  prolist: OrderLineRecord[]
}

/** What may still be refunded, as the server says it. */
export interface RefundBase {
  id: Loose
  returnTotalprice: Loose
  totalNum: Loose
  canRefundNum: Loose
}

export interface RefundLine extends OrderLineRecord {
  canRefundNum: Loose
  /** Paid for the whole line. */
  real_totalprice: Loose
}

/** Such a request as the staff get it: with its buyer, and the parcel in which the goods come back. */
export interface StaffRefund extends RefundRecord {
  mid?: Loose
  member?: { headimg?: string; nickname?: string; tel?: string }
  express_com?: string
  express_no?: string
}

/** A guest wants the deposit of a stay back. */
export interface DepositRefund extends Pick<StaffRefund, 'mid' | 'member'> {
  id: Loose
  ordernum?: string
  /** The hotel, and the kind of room. */
  title?: string
  titel?: string
  pic?: string
  yajin_money?: Loose
  /** 1 under review, 2 refunded, -1 refused. */
  refund_status?: Loose
  apply_time?: Loose
  refund_time?: string
  refund_reason?: string
}
