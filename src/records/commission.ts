import type { Loose } from '@/records/loose'

type Flag = Loose | boolean

/** What the member earns by recommending, as its page gets it. */
export interface CommissionSurvey {
  userinfo: {
    /** What can be taken out. */
    commission: Loose
    /** What is expected beside it, and as a dividend of each kind. */
    commission_yj?: Loose
    fenhong_yj?: Loose
    fenhong_yj_huiben?: Loose
    teamfenhong_yj?: Loose
    areafenhong_yj?: Loose
    touzifenhong_yj?: Loose
    business_teamfenhong_yj?: Loose
  }
  /** Yuan that have been asked for, are about to be paid and have been paid out. */
  count0?: Loose
  count1?: Loose
  count3?: Loose
  /** Yuan that wait for the confirmation of an order. */
  countdqr?: Loose
  /** 1: it can be withdrawn, or moved into the balance. */
  comwithdraw?: Flag
  commission2money?: Flag
  /** Points that every yuan costs which is moved into the balance. */
  commission_money_exchange_num?: Loose
  /** The member has a share in the operator's takings. */
  showfenhong?: Flag
  /** What the member's orders have come to is counted. */
  hasYeji?: Flag
  /** The kinds of dividend that are asked for, one by one. */
  fhtype_arr?: string[]
  /** 1: an agreement waits for the member's signature. */
  uplv_agree?: Loose
  agree_content?: string
}

/** An order by somebody whom the member has brought. */
export interface DownlineOrder {
  headimg?: string
  nickname?: string
  ordernum: string
  /** How far below the member its buyer stands. */
  dengji?: string
  /** The how manieth order of the buyer it is. */
  dannum?: Loose
  pic?: string
  name?: string
  createtime?: string
  num?: Loose
  totalprice?: Loose
  commission?: Loose
  status?: Loose
  refund_money?: Loose
  finish_aftersale_sku_cnt?: Loose
  /** The order behind it, where the member may look at it. */
  order_info?: {
    id: Loose
    express_com?: string
    express_no?: string
    express_type?: string
    express_content?: string
  }
}
