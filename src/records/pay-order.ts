import type { CouponRecord } from './coupon'
import type { Loose } from '@/records/loose'

/** What is to be paid: for one or more orders, a recharge, a coupon ... */
export interface PayOrderRecord {
  id: Loose
  /** The order behind it. */
  orderid?: Loose
  money: Loose
  score?: Loose
  service_fee_money?: Loose
  discountText?: string
  /** The amounts by balance and by any other way, where they differ, and the way to begin with. */
  moneyprice?: Loose
  putongprice?: Loose
  moneypaytypeid?: Loose
  /** What the member earns by inviting friends, and the product to invite them to. */
  ictips?: string
  proid?: Loose
}

/** A gift coupon; `givenum` of it were given. */
export interface GiftCoupon extends CouponRecord {
  givenum?: Loose
}

/** What the cashier shows: the pay order, the member's means and the ways of paying on offer. */
export interface CashierRecord {
  payorder: PayOrderRecord
  userinfo: {
    money?: Loose
    score?: Loose
    overdraft_money?: Loose
    xiaofei_money?: Loose
    yuanbao?: Loose
    haspwd?: Loose
  }
  wxpay?: Loose
  wxpay_type?: Loose
  alipay?: Loose
  more_alipay?: Loose
  more_alipay_data?: { typeid: Loose; name: string }[]
  paypal?: Loose
  baidupay?: Loose
  toutiaopay?: Loose
  overdraft_moneypay?: Loose
  /** 2: nothing but the member's own means. */
  moneypay?: Loose
  xiaofeipay?: Loose
  yuanbaopay?: Loose
  total_yuanbao?: Loose
  yuanbao_msg?: string
  cancod?: Loose
  codtxt?: string
  /** A deposit on delivery orders, paid as a pay order of its own. */
  cod_frontmoney?: Loose
  cod_payorderid?: Loose
  pay_transfer?: Loose
  pay_month?: Loose
  pay_month_txt?: string
  daifu?: Loose
  daifu_txt?: string
  /** The balance may pay a part. */
  iscombine?: Loose
  moneypay_lvprice_status?: Loose | boolean
  give_coupon_list?: GiftCoupon[]
  detailurl?: string
  /** Where a payment leads. */
  tourl?: string
  is_pingce?: Loose
  invite_free?: { pic: string } | ''
  adlist?: { pic?: string; url?: string }[]
}

/** Whose account a bank transfer goes to. */
export interface Payee {
  pay_transfer_account_name?: string
  pay_transfer_account?: string
  pay_transfer_bank?: string
  /** Set when there are codes to scan. */
  pay_transfer_qrcode?: string
  pay_transfer_qrcode_arr?: string[] | ''
  pay_transfer_desc?: string
}
