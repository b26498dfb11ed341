import type { CouponRecord } from './coupon'
import type { StoreRecord } from './store'
import type { Loose } from './loose'

/** What a merchant's till tells the customer who is about to pay there. */
export interface TillRecord {
  /** 1: nothing else is told before the customer has logged in. */
  need_login?: Loose
  /** 0: the customer is a guest, whom the tip asks to log in. */
  have_login?: Loose
  login_tip?: string
  name?: string
  logo?: string
  mdlist?: StoreRecord[] | ''
  couponList?: CouponRecord[] | ''
  userinfo?: TillMember
  /** The balance may pay a share of the amount, in per cent. */
  moneydec?: Loose | boolean
  money_dec_rate?: Loose
  adlist?: { pic?: string; url?: string }[] | ''
  /** The member who gets the credit for this customer. */
  pid?: Loose
}

/** What the customer has that makes it cheaper. */
interface TillMember {
  /** Tenths of the price: 9.5 is 九五折. */
  discount?: Loose
  /** The yuan that the points are worth here, and the share in per cent that they may pay. */
  dkmoney?: Loose
  scoredkmaxpercent?: Loose
  money?: Loose
  /** The deduction fund, and the share in per cent that it pays. */
  dedamount?: Loose
  dedamount_maxdkpercent?: Loose
  /** 1: the nearest store comes first. */
  maidan_getlocation?: Loose
}

/** A payment at a till, as its customer and the staff see it. */
export interface TillPayment {
  id: Loose
  /** Who was paid, as the customer's records tell it. */
  binfo?: { name: string; logo?: string }
  ordernum?: string
  paynum?: string
  /** What was asked for at the till, and what is left of it to pay. */
  money?: Loose
  paymoney?: Loose
  /** 1 paid. */
  status?: Loose
  paytype?: string
  paytime?: string
  disprice?: Loose
  scoredk?: Loose
  couponrid?: Loose
  couponmoney?: Loose
  remark?: string
  refund_money?: Loose
}

/** The same for the staff: with its customer, and what can still be given back. */
export interface StaffPayment extends TillPayment {
  mid?: Loose
  nickname?: string
  can_refund_money?: Loose
}
