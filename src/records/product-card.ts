import type { Loose } from '@/records/loose'

/** What product rows carry for the cards of lists. Every field may be absent; nothing is drawn for it then. */
export interface ProductCardFields {
  /** The merchant, with its distance as the server words it. */
  binfo?: { logo?: string; name?: string; distance?: string }
  merchant_name?: string
  main_business?: string
  /** How far away the goods are. */
  juli?: string

  /** The text "0" hides the price, the number 0 is a switch that was never set. */
  show_sellprice?: Loose
  /** The sign before the price, "￥" unless said. */
  price_tag?: string
  price_color?: string
  usd_sellprice?: Loose
  showprice_dollar?: Loose | boolean
  service_fee?: Loose
  /** Goods sold by weight: the price of half a kilo. */
  unit_price?: Loose
  hand_fee?: Loose
  price_show?: Loose
  price_show_text?: string
  sell_putongprice?: Loose
  priceshows?: { sell_price: Loose; price_show_text?: string }[] | ''

  show_cost?: Loose
  cost_tag?: string
  cost_price?: Loose
  cost_color?: string

  /** Member prices: "1" and "2" are two ways to show them, empty and "0" the plain price. */
  price_show_type?: Loose
  is_vip?: Loose
  lvprice?: Loose
  level_name?: string
  level_name_show?: string
  sell_price_origin?: Loose
  nextmemberlevel_name?: string
  nextmemberlevel_price?: Loose
  /** What the factory asks. */
  scoredk_price?: Loose

  /** Where the customer asks for a price. */
  lx_name?: string
  lx_bid?: Loose
  lx_bname?: string
  lx_tel?: string
  /** 1: the button of the inquiry has colours and a link of its own. */
  xunjia_type?: Loose
  xunjia_btn_url?: string
  xunjia_btn_bgcolor?: string
  xunjia_btn_color?: string

  /** What the viewer earns by selling it. */
  commission_price?: Loose
  commission_desc?: string
  /** The credit that the buyer gains. */
  hongbaoEdu?: Loose
  fwlist?: string[] | ''
  couponlist?: { minprice: Loose; money: Loose }[] | ''

  brand?: string
  barcode?: string
  ggname?: string
  unit?: string
  ggstock?: Loose
  valid_time?: string
  remark?: string

  hide_cart?: Loose
  ps_cycle_title?: string

  /** Goods in a vending machine: the machine, the lane, and the spec that lies there. */
  device_id?: Loose
  device_no?: string
  goods_lane?: Loose
  ggid?: Loose
}
