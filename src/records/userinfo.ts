import type { BlockParams } from './page-block'
import type { Flag, Loose } from '@/records/loose'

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
export interface Userinfo extends Partial<Record<WalletField, Loose>> {
  /** 0 for a guest. */
  id: Loose
  headimg?: string
  nickname?: string
  realname_status?: Loose
  /** The code under which the member invites others. */
  yqcode?: string
  tag_pic?: string
  ktnum?: Loose
  agentarea?: string
  show_commission_max?: Flag
  remain_commission_max?: Loose
  commission_to_score?: Loose
  /** 1: there are further funds. */
  othermoney_status?: Loose
  show_green_score?: Flag
  green_score_price?: Loose
  show_cashback?: Flag
  cashback_price?: Loose
  last_cashback_price?: Loose
}

interface MemberLevel {
  id?: Loose
  icon?: string
  name?: string
  /** Above 0: the level may invite and earn. */
  can_agent?: Loose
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
    reg_invite_code?: Loose
    reg_invite_code_type?: Loose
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
export type OrderCounts = Partial<Record<`count${number}` | 'transfer_order_parent_check', Loose>>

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
export interface UserinfoParams extends BlockParams, Partial<Record<WalletSwitch, Loose>> {
  /** 1 a white card, 2 light words on the theme colour, others no header. */
  style?: Loose
  bgimg?: string
  formtext?: string
  seticon?: string
  seticonsize?: Loose
  seticonshow?: Loose
  /** The order row: 0 the usual shortcuts, 1 the designer's. */
  showtype?: Loose
  ordertitle?: string
  orderData?: { show?: Loose; type?: Loose; imgurl?: string; num?: Loose; text?: string }[] | ''
  midshow?: Loose
  levelshow?: Loose
  ktnumshow?: Loose
  membercodeshow?: Loose
  realnameVerifyShow?: Loose
  ordershow?: Loose
  scoreshopordershow?: Loose
  scoreshowrefund?: Loose
}

export interface Packet {
  hbmoney?: number | string
  hbtext?: string
  log_id?: number | string
}
