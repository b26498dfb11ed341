import type { Loose } from '@/records/loose'
import type { DeliveryOption } from '@/records/checkout'
import type { AddressRecord } from '@/records/address'

export interface GiftLine {
  product: { id: Loose; pic: string; name: string }
  guige?: { name: string; sell_price: Loose; score_price?: Loose }
  num: Loose
  price?: Loose
  score?: Loose
}

/** What one merchant gives. */
export interface GiftShop {
  bid: Loose
  business?: { name: string }
  prodata: GiftLine[]
  product_price: Loose
  score_price?: Loose
  freightList: DeliveryOption[]
  freightkey?: Loose
}

/** The goods of a gift code, and how they come to the member. */
export interface GiftOrder {
  /** 0: there is somebody to call, in place of an address. */
  needaddress?: Loose
  havetongcheng?: Loose
  address?: AddressRecord | []
  linkman?: string
  tel?: string
  /** The member gets one of the goods. */
  needChoose?: Loose | boolean
  allbuydata: Record<string, GiftShop>
  hdinfo?: { freight_status?: Loose; fee_items?: { name: string; money: Loose }[] | '' }
  alltotalprice: Loose
}
