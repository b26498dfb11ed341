import type { PickupStore } from '@/records/line-order'
import type { OrderLineRecord, OrderRecord } from '@/records/order'
import type { Loose } from '@/records/loose'
import type { Payee } from '@/records/pay-order'

/** What an order is made up of. */
export type AmountField =
  | 'product_price'
  | 'service_fee'
  | 'service_fee_money'
  | 'freight_price'
  | 'leveldk_money'
  | 'manjian_money'
  | 'invoice_money'
  | 'weight_price'
  | 'coupon_money'
  | 'discount_rand_money'
  | 'discount_money_admin'
  | 'scoredk_money'
  | 'dec_money'
  | 'silvermoneydec'
  | 'goldmoneydec'
  | 'dedamount_dkmoney'
  | 'usd_totalprice'
  | 'combine_money'
  | 'combine_wxpay'
  | 'combine_alipay'
  | 'refundingMoneyTotal'
  | 'refundedMoneyTotal'

/** The order as its own page gets it: amounts are the server's, the page computes none. */
export interface OrderDetail extends OrderRecord, Partial<Record<AmountField, Loose>> {
  paytype?: string
  /** The pickup store; -1: one of several. */
  mdid?: Loose
  linkman?: string
  tel?: string
  area?: string
  address?: string
  worknum?: string
  /** JSON text of who is evaluated. */
  pingce?: string
  /** JSON text of where the evaluation takes place. */
  pingce_return?: string
  freight_content?: string | Record<string, string>
  freight_text?: string
  freight_time?: string
  createtime?: string
  paytime?: string
  send_time?: string
  collect_time?: string
  handtime?: string
  express_isbufen?: Loose
  checkmemid?: Loose
  checkmember?: { headimg: string; nickname: string }
  /** [label, value, kind] of each answer of the order's form. */
  formdata?: [string, string | string[], string][]
  dyorderids?: string
  order_refund_tips?: string
  is_yuanbao_pay?: Loose
  total_yuanbao?: Loose
}

export interface DetailAnswer {
  detail: OrderDetail
  prolist: OrderLineRecord[]
  shopset?: { order_detail_toppic?: string; canrefund?: Loose; comment?: Loose }
  storeinfo?: PickupStore | ''
  lefttime?: Loose
  iscommentdp?: Loose
  invoice?: Loose
  payorder?: { check_status_label?: string; check_remark?: string }
  pay_transfer_info?: Payee | ''
  storelist?: PickupStore[]
  mendian_no_select?: Loose
  mendianArr?: PickupStore[]
  showprice_dollar?: boolean
  show_product_xieyi?: Loose
  product_xieyi?: { name: string; content: string }[]
}
