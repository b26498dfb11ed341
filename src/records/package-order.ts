import type { LineOrderAnswer, LineOrderDetail } from './line-order'
import type { Loose } from '@/records/loose'

/** One of the goods in a package that has been ordered. */
export interface PackageItem {
  id: Loose
  /** The product as the shop sells it. */
  gg_proid?: Loose
  pic: string
  /** Set meals call it `gg_proname`. */
  name?: string
  gg_proname?: string
  ggname?: string
  sell_price: Loose
  num: Loose
  iscomment?: Loose
}

/** An order of several goods that are sold as one: a set meal, or what a pupil needs for school. */
export interface PackageOrder extends LineOrderDetail {
  prolist?: PackageItem[] | ''
  /** 1: fetched from a store with a code. */
  buytype?: Loose
  /** 1 sent as a parcel, 0 handed out at the school. */
  product_thali_deliver_type?: Loose
  product_thali_student_name?: string
  /** Area, school, grade and class, joined by commas. */
  product_thali_school?: string
}

export interface PackageOrderAnswer extends LineOrderAnswer<PackageOrder> {
  prolist?: PackageItem[] | ''
}
