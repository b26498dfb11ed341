import type { Loose } from '@/records/loose'

/** An order of a line other than the shop. Most hold one product, whose fields stand in the order itself. */
export interface LineOrderRecord {
  id: Loose
  bid: Loose
  ordernum: string
  /** One of `orderStates`. */
  status: Loose
  binfo?: { name: string; logo?: string }
  proid?: Loose
  propic?: string
  proname?: string
  ggname?: string
  num?: Loose
  sell_price?: Loose
  product_price?: Loose
  totalprice?: Loose
  /** What stays paid after refunds of a part. */
  real_price?: Loose
  usd_sellprice?: Loose
  usd_productprice?: Loose
  usd_totalprice?: Loose
  usd_real_price?: Loose

  payorderid?: Loose
  /** 4 cash on delivery. */
  paytypeid?: Loose
  paytype?: string
  /** 0 delivery, 1 pickup at a store, 2 same-city, 3 and 4 no shipment. */
  freight_type?: Loose
  express_com?: string
  express_no?: string
  /** The courier service, such as "express_wx". */
  express_type?: string
  /** 0 none, 1 under review, 2 refunded, 3 rejected. */
  refund_status?: Loose
  refund_money?: Loose
  hexiao_qr?: string
  iscomment?: Loose
  invoice?: unknown
  /** The team of a group purchase. */
  teamid?: Loose
}

/** The order as its own page gets it. */
export interface LineOrderDetail extends LineOrderRecord {
  linkman?: string
  tel?: string
  /** Where it goes: the region, and the rest. */
  area?: string
  address?: string
  /** The pickup store; -1: one of several. */
  mdid?: Loose
  freight_text?: string
  freight_time?: string
  /** What is delivered as a text. */
  freight_content?: string
  createtime?: string
  paytime?: string
  send_time?: string
  collect_time?: string
  refund_reason?: string
  refund_checkremark?: string
  /** [label, value, kind] of each answer of the checkout's form. */
  formdata?: [string, string | string[], string][]

  /** What the leader of a team saves. */
  leader_money?: Loose
  leveldk_money?: Loose
  manjian_money?: Loose
  freight_price?: Loose
  coupon_money?: Loose
  scoredk_money?: Loose
  tuimoney?: Loose
  /** A service that runs until `fuwuendtime`, in Unix seconds. */
  isfuwu?: unknown
  fuwuendtime?: Loose
}

/** A place where an order is fetched, with its distance once the member's position is known. */
export interface PickupStore {
  id?: Loose
  name: string
  address?: string
  latitude?: Loose
  longitude?: Loose
  juli?: string
}

export interface LineOrderAnswer<Order extends LineOrderDetail = LineOrderDetail> {
  detail: Order
  storeinfo?: PickupStore | ''
  storelist?: PickupStore[]
  binfo?: LineOrderRecord['binfo']
  /** Seconds left to pay. */
  lefttime?: Loose
  showprice_dollar?: unknown
  invoice?: unknown
}
