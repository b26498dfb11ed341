import type { BlockParams } from './page-block'

type Value = number | string
type Flag = Value | boolean

/** What a member can own, by the field that tells how much of it. */
export type WalletField =
  | 'money'
  | 'money2'
  | 'money3'
  | 'money4'
  | 'money5'
  | 'frozen_money'
  | 'commission'
  | 'score'
  | 'bscore'
  | 'digital_rights'
  | 'service_fee'
  | 'couponcount'
  | 'formcount'
  | 'fuchi_money'
  | 'gongxian'
  | 'xiaofei_money'
  | 'freeze_credit'
  | 'bonus_pool_money'
  | 'overdraft_money'
  | 'commission_withdraw_score'
  | 'fhcopies'
  | 'tongzheng'
  | 'green_score'
  | 'active_coin'
  | 'buy_fenhong_score_weight'
  | 'silvermoney'
  | 'goldmoney'
  | 'inviteredpacketnum'

/** The member's own record, with what stands in each wallet. */
export interface Userinfo extends Partial<Record<WalletField, Value>> {
  /** 0 for a guest. */
  id: Value
  headimg?: string
  nickname?: string
  realname_status?: Value
  /** The code under which the member invites others. */
  yqcode?: string
  tag_pic?: string
  ktnum?: Value
  agentarea?: string
  show_commission_max?: Flag
  remain_commission_max?: Value
  commission_to_score?: Value
  /** 1: there are further funds. */
  othermoney_status?: Value
  show_green_score?: Flag
  green_score_price?: Value
  show_cashback?: Flag
  cashback_price?: Value
  last_cashback_price?: Value
}

interface MemberLevel {
  id?: Value
  icon?: string
  name?: string
  /** Above 0: the level may invite and earn. */
  can_agent?: Value
}

interface Referrer {
  headimg?: string
  nickname?: string
  weixin?: string
  tel?: string
}

/** What the member-info block shows, ready from the server. */
export interface UserinfoData {
  userinfo?: Userinfo
  userlevel?: MemberLevel
  userlevelList?: MemberLevel[] | ''
  sysset?: {
    reg_invite_code?: Value
    reg_invite_code_type?: Value
    logo?: string
    name?: string
    tel?: string
  }
  zhaopin?: {
    show_zhaopin?: Flag
    is_qiuzhi_renzheng?: Flag
    is_qiuzhi_qianyue?: Flag
    is_zhaopin_renzheng?: Flag
  }
  parent_show?: Flag
  parent?: Referrer | ''
  /** How many orders wait at each step. */
  orderinfo?: OrderCounts
  scoreshoporder?: OrderCounts
}

/** `count0` unpaid orders, `count1` paid ones ...; 4 are refunds, 5 wait for the member's own check. */
export type OrderCounts = Partial<Record<`count${number}` | 'transfer_order_parent_check', Value>>

/** The designer's switches for the wallets. */
export type WalletSwitch =
  | 'moneyshow'
  | 'commissionshow'
  | 'scoreshow'
  | 'digital_rightsshow'
  | 'bscoreshow'
  | 'servicefeeshow'
  | 'couponshow'
  | 'formshow'
  | 'xiaofeishow'
  | 'freezecreditshow'
  | 'bonuspoolshow'
  | 'overdraftmoneyshow'
  | 'commissionwithdrawscoreshow'
  | 'fhcopiesshow'
  | 'tongzhengshow'
  | 'greenscoreshow'
  | 'activecoinshow'
  | 'scoreweightshow'
  | 'showsilvermoney'
  | 'showgoldmoney'
  | 'showinviteredpacket'

/** The designer's settings of the member-info block. */
export interface UserinfoParams extends BlockParams, Partial<Record<WalletSwitch, Value>> {
  /** 1 a white card, 2 light words on the theme colour, others no header. */
  style?: Value
  bgimg?: string
  formtext?: string
  seticon?: string
  seticonsize?: Value
  seticonshow?: Value
  /** The order row: 0 the usual shortcuts, 1 the designer's. */
  showtype?: Value
  ordertitle?: string
  orderData?: { show?: Value; type?: Value; imgurl?: string; num?: Value; text?: string }[] | ''
  midshow?: Value
  levelshow?: Value
  ktnumshow?: Value
  membercodeshow?: Value
  realnameVerifyShow?: Value
  ordershow?: Value
  scoreshopordershow?: Value
  scoreshowrefund?: Value
}
