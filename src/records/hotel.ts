import type { FormField } from './form'
import type { LineOrderDetail } from './line-order'
import type { Loose } from '@/records/loose'

/** A hotel in a list. */
export interface HotelCard {
  id: Loose
  name: string
  pic: string
  tag?: string
  address?: string
  /** Yuan for a night in its cheapest room that is free; "" when it is full. */
  min_price?: Loose
}

/** How a deposit is charged: 1 for each room, 2 once; of a room -1 means none, and 0 that the hotel's rule holds. */
interface DepositRule {
  isyajin?: Loose
  yajin_money?: Loose
}

export interface HotelRecord extends DepositRule {
  id?: Loose
  name: string
  pics?: string[] | ''
  address?: string
  tel?: string
  latitude?: Loose
  longitude?: Loose
  /** How many of a hundred guests were happy. */
  comment_haopercent?: Loose

  /** 1: the balance pays its part of the room unless the member says no. */
  money_dikou?: Loose
  /** 0: the balance is money; 1: it is counted in a unit of the hotel's own. */
  money_dikou_type?: Loose
  /** 1: the agreements must be agreed to, and the first one signed. */
  xystatus?: Loose
  isqianzi?: Loose
  /** The agreement of the booking, and the one that has to be read before it. */
  xyname?: string
  xycontent?: string
  ysname?: string
  yscontent?: string
  /** What the hotel asks its guests. */
  formdata?: FormField[] | ''
}

export interface RoomRecord extends DepositRule {
  id: Loose
  name: string
  pic?: string
  pics?: string[] | ''
  /** Bed, size and the like. */
  tags?: string[] | ''
  /** Yuan for a night, on average. */
  sell_price?: Loose
  /** How many are free for the whole stay. */
  stock?: Loose
  /** Rich text. */
  content?: string
  /** 1: there is a service fee for each room and night. */
  isservice_money?: Loose
  service_money?: Loose
}

/** The hotel's own words, by the usual ones; "" or [] when it has none. */
export type HotelWords = Record<string, string>

export interface StayOrder extends LineOrderDetail {
  hotel?: { name: string; comment?: Loose; tel?: string; address?: string }
  hotelid?: Loose
  pic?: string
  /** The kind of room, and how many of them. */
  title?: string
  totalnum?: Loose
  in_date?: string
  /** When the hotel has confirmed it, in Unix seconds, and when the guest arrived. */
  confirm_time?: Loose
  daodian_time?: string
  leave_date?: string
  daycount?: Loose
  /** 1: the guest left earlier than booked; then the real amounts count. */
  isbefore?: Loose
  real_usemoney?: Loose
  real_roomprice?: Loose
  /** What of the room was paid from the balance, and what in money. */
  use_money?: Loose
  leftmoney?: Loose
  /** Deposit and service fee. */
  yajin_money?: Loose
  fuwu_money?: Loose
  /** 1: its money can be asked back. */
  isrefund?: Loose
  /** Of the deposit: 0 not asked back, 1 under review, 2 refunded, -1 refused. */
  yajin_refund_status?: Loose
}

/** What the list of stays and the page of one say beside them. */
export interface StayWords {
  text?: HotelWords
  /** What the balance is counted in. */
  moneyunit?: string
  set?: { yajin_desc?: string }
}
