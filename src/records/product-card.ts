type Value = number | string

/** What product rows carry for the cards of lists. Every field may be absent; nothing is drawn for it then. */
export interface ProductCardFields {
  /** The merchant, with its distance as the server words it. */
  binfo?: { logo?: string; name?: string; distance?: string }
  merchant_name?: string
  main_business?: string
  /** How far away the goods are. */
  juli?: string

  /** The text "0" hides the price, the number 0 is a switch that was never set. */
  show_sellprice?: Value
  /** The sign before the price, "￥" unless said. */
  price_tag?: string
  price_color?: string
  usd_sellprice?: Value
  showprice_dollar?: Value | boolean
  service_fee?: Value
  /** Goods sold by weight: the price of half a kilo. */
  unit_price?: Value
  hand_fee?: Value
  price_show?: Value
  price_show_text?: string
  sell_putongprice?: Value
  priceshows?: { sell_price: Value; price_show_text?: string }[] | ''

  show_cost?: Value
  cost_tag?: string
  cost_price?: Value
  cost_color?: string

  /** Member prices: "1" and "2" are two ways to show them, empty and "0" the plain price. */
  price_show_type?: Value
  is_vip?: Value
  lvprice?: Value
  level_name?: string
  level_name_show?: string
  sell_price_origin?: Value
  nextmemberlevel_name?: string
  nextmemberlevel_price?: Value
  /** What the factory asks. */
  scoredk_price?: Value

  /** Where the customer asks for a price. */
  lx_name?: string
  lx_bid?: Value
  lx_bname?: string
  lx_tel?: string
  /** 1: the button of the inquiry has colours and a link of its own. */
  xunjia_type?: Value
  xunjia_btn_url?: string
  xunjia_btn_bgcolor?: string
  xunjia_btn_color?: string

  /** What the viewer earns by selling it. */
  commission_price?: Value
  commission_desc?: string
  /** The credit that the buyer gains. */
  hongbaoEdu?: Value
  fwlist?: string[] | ''
  couponlist?: { minprice: Value; money: Value }[] | ''

  brand?: string
  barcode?: string
  ggname?: string
  unit?: string
  ggstock?: Value
  valid_time?: string
  remark?: string

  hide_cart?: Value
  ps_cycle_title?: string

  /** Goods in a vending machine: the machine, the lane, and the spec that lies there. */
  device_id?: Value
  device_no?: string
  goods_lane?: Value
  ggid?: Value
}
