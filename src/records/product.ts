import type { ProductCardFields } from './product-card'
import type { Loose } from '@/records/loose'

/** A product as lists, product pages and purchase dialogs receive it. */
export interface ProductRecord extends ProductCardFields {
  id: Loose
  bid?: Loose
  name: string
  pic: string
  /** On its own page: all pictures, a video, and the description as the JSON text of its page blocks. */
  pics?: string[]
  video?: string
  video_duration?: string
  detail?: string
  /** Only with 1 it can be bought. */
  status?: Loose
  sell_price: Loose
  market_price?: Loose
  stock?: Loose
  sales?: Loose
  sellpoint?: string
  /** How many of a hundred reviews are good. */
  comment_haopercent?: Loose
  /** What it is shared with, in place of its name, selling point and picture. */
  sharetitle?: string
  sharedesc?: string
  sharepic?: string
  /** 1 glasses, 4 wholesale, 6 wholesale of goods sold by units. */
  product_type?: Loose
  /** 1: no price, the customer asks the seller. */
  price_type?: Loose
  xunjia_text?: string
  /** The fewest and the most pieces of one order; 0 is no limit. */
  limit_start?: Loose
  perlimitdan?: Loose
  /** 1: in the points shop, it comes in several specifications. */
  guigeset?: Loose
  /** The fewest units of a bookable service, the most places of an event. */
  minbuynum?: Loose
  perlimit?: Loose
  /** 3 and 4: nothing is shipped, and it can't wait in a cart. */
  freighttype?: Loose
  /** It may be ordered ahead, up to `yuding_stock`. */
  shop_yuding?: Loose
  yuding_stock?: Loose
  /** The member's level may not buy more of it for now. */
  limitdata?: { ismemberlevel_limit?: Loose | boolean; days?: Loose; limit_num?: Loose }
  service_fee_switch?: Loose
  product_unit?: string
  /** Wholesale: its price tiers as JSON text; 1 judges every specification by itself, 0 all together. */
  jieti_discount_data?: string
  jieti_discount_type?: Loose
}

/** One dimension of a product's specifications, such as the colour; `k` is its place, and an item's `k` the item's. */
export interface SpecDimension {
  k: Loose
  title: string
  items: { k: Loose; title: string; ggpic_wholesale?: string }[]
}

/** One specification that a product is sold in; its id is the `ggid` of carts and orders. */
export interface SpecRecord {
  id: Loose
  name: string
  pic?: string
  /** An amount, or the words that stand for it when guests may not see prices. */
  sell_price: Loose
  market_price?: Loose
  stock?: Loose
  limit_start?: Loose
  service_fee?: Loose
  /** Goods sold by units: the unit, and what is in it. */
  prounit?: string
  prounits?: string
  /** What an event or a gift costs in points, and a gift in money beside them. */
  score_price?: Loose
  money_price?: Loose
  /** A pre-sale: what is paid now, and what later. */
  advance_price?: Loose
  balance_price?: Loose
}

/** What a purchase dialog asks for. */
export interface ProductDetail {
  product: ProductRecord
  guigedata?: SpecDimension[]
  /** By the chosen item of every dimension: "0,0". */
  guigelist?: Record<string, SpecRecord>
  shopset?: { guige_name?: string; hide_stock?: Loose }
  /** The settings of bookable services. */
  set?: { yuyue_numtext?: string }
}

/** What a purchase dialog has put into a cart, or has chosen for the page that adds by itself. */
export interface CartAddRecord {
  proid: Loose
  ggid: Loose
  num: number
  ggname: string
  /** Of one piece; that of a dish with all that is on it. */
  ggprice: Loose
  /** Dishes: price and titles of the ticked add-ons, and the counted ones as JSON text. */
  jlprice?: number
  jltitle?: string
  jldata?: string
}
