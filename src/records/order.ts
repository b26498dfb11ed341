import type { Loose } from '@/records/loose'

/** A shop order as lists and the order page receive it. */
export interface OrderRecord {
  id: Loose
  bid: Loose
  ordernum: string
  /** One of `orderStates`. */
  status: Loose
  totalprice: Loose
  procount?: Loose
  binfo?: { name: string; logo?: string }
  prolist?: OrderLineRecord[]
  tips?: string
  yuding_type?: Loose
  crk_givenum?: Loose
  isdygroupbuy?: Loose
  isNeedCard?: Loose

  payorderid?: Loose
  /** 4 cash on delivery, 5 bank transfer. */
  paytypeid?: Loose
  /** The voucher of a bank transfer: 1 may be uploaded, 0 awaits review, -1 rejected. */
  transfer_check?: Loose
  is_fenqi?: Loose
  balance_price?: Loose
  balance_pay_status?: Loose
  balance_pay_orderid?: Loose

  /** 0 delivery, 1 pickup at a store, 2 same-city, 3 and 4 no shipment, 5 delivery by a store. */
  freight_type?: Loose
  freight_type1_shipping_status?: Loose
  express_type?: string
  express_com?: string
  express_no?: string
  express_content?: string
  can_collect?: unknown

  order_can_refund?: Loose
  refundnum?: Loose
  refundCount?: Loose
  /** 0 none, 1 under review, 2 refunded, 3 rejected. */
  refund_status?: Loose
  refund_money?: Loose

  hexiao_qr?: string
  hexiao_num_remain?: Loose
  /** A store may confirm the pickup with its password. */
  hexiao_code_member?: Loose

  transfer_order_parent_check?: unknown
  invoice?: unknown
  iscommentdp?: Loose
  ishand?: Loose
  canhand?: unknown
  hand_num?: Loose
  handCount?: Loose
  isworkorder?: Loose
  is_pingce?: Loose
  pingce_status?: Loose
  payaftertourl?: string
  payafterbtntext?: string
  payafter_username?: string
}

export interface OrderLineRecord {
  id: Loose
  proid: Loose
  ggid: Loose
  name: string
  pic: string
  gg_group_title?: string
  ggname?: string
  /** Further texts, each on a row of its own: the dishes of a set meal. */
  ggtext?: string[] | ''
  sell_price: Loose
  usd_sellprice?: Loose
  /** What the price is called, such as "拼团价". */
  tag?: string
  service_fee?: Loose
  num: Loose
  protype?: Loose
  hand_fee?: Loose
  /** 2 goods sold by weight. */
  product_type?: Loose
  real_sell_price?: Loose
  real_total_weight?: Loose
  is_hx?: unknown
  has_glassrecord?: unknown
  glassrecord?: GlassRecord

  /** 1: the code counts uses. */
  is_quanyi?: Loose
  hexiao_code?: string
  hexiao_num?: Loose
  hexiao_num_total?: Loose
  hexiao_num_used?: Loose
  hexiao_tip?: string
  iscomment?: Loose
  refund_num?: Loose
}

/** The glasses prescription that a line was made to. */
export interface GlassRecord extends Partial<
  Record<`${'degress' | 'ats' | 'add' | 'ipd'}_${'right' | 'left'}` | `ats_z${'right' | 'left'}`, Loose>
> {
  id?: Loose
  name?: string
  nickname?: string
  check_time?: string
  /** 3: for near and far. */
  type?: Loose
  typetxt?: string
  ipd?: Loose
  /** The distance of the pupils is told for each eye. */
  double_ipd?: Loose
  remark?: string
}

export interface InstalmentPeriod {
  fenqi_num: number | string
  /** 0 unpaid, 1 paid, 2 expired. */
  status: number | string
  fenqi_money: number | string
  fenqi_give_num: number | string
  end_paytime?: string
}

/** What a store's cash desk has rung up for the member. Paid orders are complete at once. */
export interface DeskOrder extends Omit<OrderRecord, 'prolist'> {
  prolist?: (Partial<OrderLineRecord> & Pick<OrderLineRecord, 'id'> & { propic?: string; proname?: string })[]
  createtime?: string
  paytime?: string
  paytype?: string
}

/** An order that somebody of the team has handed over. */
export interface HandedOrder extends OrderRecord {
  nickname?: string
  /** 0 awaits the member's review, 1 passed, 2 rejected. */
  check_status?: Loose
  createtime?: string
  linkman?: string
  tel?: string
  area?: string
  address?: string
}
