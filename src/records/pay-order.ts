import type { CouponRecord } from './coupon'

type Value = number | string

/** What is to be paid: for one or more orders, a recharge, a coupon ... */
export interface PayOrderRecord {
  id: Value
  /** The order behind it. */
  orderid?: Value
  money: Value
  score?: Value
  service_fee_money?: Value
  discountText?: string
  /** The amounts by balance and by any other way, where they differ, and the way to begin with. */
  moneyprice?: Value
  putongprice?: Value
  moneypaytypeid?: Value
  /** What the member earns by inviting friends, and the product to invite them to. */
  ictips?: string
  proid?: Value
}

/** A gift coupon; `givenum` of it were given. */
export interface GiftCoupon extends CouponRecord {
  givenum?: Value
}

/** What the cashier shows: the pay order, the member's means and the ways of paying on offer. */
export interface CashierRecord {
  payorder: PayOrderRecord
  userinfo: {
    money?: Value
    score?: Value
    overdraft_money?: Value
    xiaofei_money?: Value
    yuanbao?: Value
    haspwd?: Value
  }
  wxpay?: Value
  wxpay_type?: Value
  alipay?: Value
  more_alipay?: Value
  more_alipay_data?: { typeid: Value; name: string }[]
  paypal?: Value
  baidupay?: Value
  toutiaopay?: Value
  overdraft_moneypay?: Value
  /** 2: nothing but the member's own means. */
  moneypay?: Value
  xiaofeipay?: Value
  yuanbaopay?: Value
  total_yuanbao?: Value
  yuanbao_msg?: string
  cancod?: Value
  codtxt?: string
  /** A deposit on delivery orders, paid as a pay order of its own. */
  cod_frontmoney?: Value
  cod_payorderid?: Value
  pay_transfer?: Value
  pay_month?: Value
  pay_month_txt?: string
  daifu?: Value
  daifu_txt?: string
  /** The balance may pay a part. */
  iscombine?: Value
  moneypay_lvprice_status?: Value | boolean
  give_coupon_list?: GiftCoupon[]
  detailurl?: string
  /** Where a payment leads. */
  tourl?: string
  is_pingce?: Value
  invite_free?: { pic: string } | ''
  adlist?: { pic?: string; url?: string }[]
}
