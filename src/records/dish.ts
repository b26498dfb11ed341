import type { ProductDetail, ProductRecord } from './product'
import type { Loose } from '@/records/loose'

/** An add-on that is taken in units, with the most of them for one dish. */
export interface CountedAddOn {
  id: Loose
  title: string
  limit_num: Loose
  price: Loose
}

/** An add-on that is taken or not. */
export interface TickedAddOn {
  jltitle: string
  price: Loose
}

/** A dish of a restaurant, as its menus, its own page and the dish dialog receive it. */
export interface DishRecord extends ProductRecord {
  /** 1: sold by weight, its price is that of a jin; 2: a set meal, whose dishes are chosen on a page of their own. */
  product_type?: Loose
  /** Its only specification; without one there is something to choose. */
  ggid?: Loose
  /** The day's portions, and how many of them are gone. */
  stock_daily?: Loose
  sales_daily?: Loose
  /** On its own page: the packing of a portion, the most portions for one guest, what sharing and buying it bring. */
  pack_fee?: Loose
  limit_per?: Loose
  commission?: Loose
  commission_desc?: string
  givescore?: Loose
  /** 1: it is bought alone and never waits in a cart. */
  duli_buy?: Loose
  /** What the price is called, and what is paid otherwise; 1 shows the ordinary price too. */
  price_show?: Loose
  price_show_text?: string
  sell_putongprice?: Loose
  priceshows?: { sell_price: Loose; price_show_text?: string }[]
}

/** A category of a menu with all its dishes. */
export interface DishCategory {
  id: Loose
  name: string
  pic?: string
  /** A short word at its name. */
  tag?: string
  prolist?: DishRecord[]
}

/** What makes one portion of a dish like another: its specification, add-ons, and the dishes of a set meal. */
export interface DishWay {
  proid: Loose
  ggid: Loose
  /** Price and titles of the add-ons that are taken or not. */
  jlprice?: Loose
  jltitle?: string
  /** Those taken in units; it may be JSON text. */
  jldata?: { title?: string; num?: Loose }[] | string
  /** What a set meal consists of, and what that costs more; it may be JSON text. */
  package_data?: { title?: string; name?: string }[] | string
  add_price?: Loose
}

/** One line of a restaurant's cart. */
export interface DishLine extends DishWay {
  id?: Loose
  num: Loose
  name: string
  pic?: string
  ggname?: string
  /** The dishes of a set meal. */
  ggtext?: string[]
  /** Titles of the add-ons taken in units. */
  njltitle?: string
  /** Of one portion with all that is on it. */
  sell_price?: Loose
  /** 1: it has add-ons. */
  havejl?: Loose
  product_type?: Loose
}

/** The cart of a table, or of a member with a merchant. */
export interface DishCart {
  list?: DishLine[] | ''
  totalprice?: Loose
  /** Takeaway: what the packing costs. */
  totalpricePack?: Loose
}

/** A table, as menus, checkouts and the staff's boards receive it. */
export interface TableRecord {
  id: Loose
  /** The number that guests see. */
  name: string
  seat?: Loose
  /** 0 free, 2 guests dine, 3 it is being cleared, -1 out of use. */
  status?: Loose
  /** 1: all who sit at it order into one cart. */
  pindan_status?: Loose
  /** Above 0, the time at it costs something: 1 by ladder rules (minutes), 2 by time-slot rules (hours of the day). */
  timing_fee_type?: Loose
  timing_fee?: { start: Loose; end: Loose; minute: Loose; price: Loose }[]
  /** Who spends less pays a service fee. */
  minprice?: Loose
  service_fee?: Loose
  service_fee_type?: Loose
}

/** A dish on its way to the kitchen, as a shared table and the checkouts show it. */
export interface ChosenDish {
  product: Pick<DishRecord, 'id' | 'name' | 'pic' | 'product_type'> & {
    /** 0: some promotions leave this set meal out. */
    package_is_cuxiao?: Loose
  }
  /** Its specification; `ggtext` are the dishes of a set meal. */
  guige: { name?: string; ggtext?: string[]; sell_price: Loose }
  /** What was added to it, and what that costs for one portion. */
  jldata?: { jltitle?: string; njltitle?: string; jlprice?: Loose }
  num: Loose
}

/** What the dish dialog asks for. */
export interface DishDetail extends ProductDetail {
  product: DishRecord & {
    /** The most units of add-ons in all, and whether one must be taken. */
    jl_total_limit?: Loose
    jl_is_selected?: Loose
  }
  jldata?: CountedAddOn[]
  jialiaodata?: TickedAddOn[]
  /** Combinations that can't be ordered: "1,0". */
  not_selected?: string[]
}

/** A dish that a table has ordered already. */
export interface OrderedDish {
  proid: Loose
  pic: string
  name: string
  ggname?: string
  sell_price: Loose
  /** Titles and price of its add-ons. */
  njltitle?: string
  njlprice?: Loose
  num: Loose
  product?: Pick<DishRecord, 'product_type'>
}
