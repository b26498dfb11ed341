import type { BankCard } from '@/records/book'
import type { PayoutAccounts } from '@/records/withdraw'
import type { Identity } from '@/records/identity'
import type { Offer } from '@/records/top-up'
import type { FoundMember } from '@/records/found-member'
import type { Loose } from '@/records/loose'

export interface WalletsAnswers {
  'ApiBank/bankadd': { data?: Partial<BankCard> }
  'ApiBonusPoolGold/bonuspool': {
    bgpic?: string
    centerpic?: string
    btnpic?: string
    notices?: { headimg: string; nickname: string; showtime: string; msg: string }[]
    set: {
      desc?: string
      show_bonus_pool?: Loose
      bonus_pool_total?: Loose
      show_gold_price?: Loose
      gold_price?: Loose
    }
    member: { gold: Loose }
    logs?: { createtime: string; remark: string; value?: Loose }[]
  }
  'ApiCashback/index': { datalist: Cashback[] | '' } & Totals
  'ApiGreenScore/greenscorelognew': {
    datalist: Batch[] | ''
    show_top?: Loose
    set?: {
      max_green_score?: Loose
      green_score_total?: Loose
      plate_remain_green_score?: Loose
      green_score_price?: Loose
    }
    myscore?: Loose
    green_score_hb?: Loose
    showstatus?: Loose[]
    greenscore_max?: Loose
    withdraw_type?: Loose
  }
  'ApiGreenScore/hongbao': { datalist: GreenPacket[] | '' }
  'ApiGreenScore/pricelog': {
    data: Price[] | ''
    myscore?: Loose
    withdraw_desc?: string
    /** Yuan that can be had now. */
    canwithdraw_num?: Loose
    green_score_hb?: Loose
    isreadonly?: Loose
  }
  'ApiLivepay/checkPhoneType': {
    phone_name?: string
  }
  'ApiLivepay/getitem': {
    data: { company?: BillCompany[]; info: Offer; last_recharge_number?: string; last_recharge_name?: string }
  }
  'ApiLivepay/record_recharge': { datalist: TopUp[] | '' }
  'ApiMoney/rechargeToMember': {
    mymoney: string
    /** 1: the pay password is asked for. */
    paycheck?: Loose
    /** How recipients may be named: "tel", "id". */
    money_transfer_type?: string[] | ''
  }
  'ApiMy/bscore': {
    datalist: MerchantPoints[] | ''
    mybscore?: Loose
    myscore?: Loose
  }
  'ApiMy/commissionmaxtoscore': {
    /** How much commission the member may still earn. */
    remain_commission_max: Loose
    /** The points that one yuan of it gives. */
    score_rate?: Loose
  }
  'ApiMy/getMemberBase': {
    data?: FoundMember
  }
  'ApiMy/scoreTransfer': {
    myscore: Loose
    paycheck?: Loose
    set?: { score_transfer_sxf_ratio?: Loose }
    /** 1: giving costs money, `sxf_ratio` yuan for a point. */
    transfer_sxf?: Loose
    sxf_ratio?: Loose
  }
  'ApiMy/setaliaccount': { data?: PayoutAccounts }
  'ApiMy/setbankinfo': { data?: PayoutAccounts }
  'ApiMy/setcustomaccount': { data?: PayoutAccounts }
  'ApiMy/setHuifuField': {
    userinfo?: Identity
  }
  'ApiQueueFree/index': { datalist: QueueEntry[] | '' }
}

interface Cashback {
  cashback_id: Loose
  pro_id: Loose
  name: string
  status: string
  /** 0: without an end. */
  cashback_money_max?: Loose
  back_type_name?: string
  cashback_num?: Loose
  /** Percent. */
  progress?: Loose
}

export type Totals = { [total in `${'' | 'un_'}send_${'money' | 'commission' | 'score'}`]?: Loose } & {
  show_rebate?: unknown
}

export interface QueueEntry {
  id: Loose
  title?: string
  ordernum?: string
  /** The place in the queue. */
  queue_no?: Loose
  /** What leaving the queue brings. */
  money?: string
  createtime?: string
  status?: Loose
}

export interface Batch {
  id: Loose
  value: Loose
  remain: Loose
  /** The cap, and how much of it is used. */
  maximum_num?: Loose
  dec_maximum?: Loose
  /** What it brings in yuan now. */
  green_score_value: string
  remark?: string
  createtime?: string
  /** 0: nobody has taken it out. */
  is_withdraw?: Loose
}

export interface GreenPacket {
  id: Loose
  hbmoney: Loose
  hbtext?: string
  createtime?: string
  /** 1: taken. */
  status?: Loose
}

interface Price {
  id?: Loose
  remark?: string
  createtime?: string
  green_score_price?: Loose
}

interface MerchantPoints {
  bid: Loose
  logo?: string
  name: string
  score: Loose
}

/** Whom a household pays. */
export interface BillCompany {
  id: Loose
  name: string
  min_discount?: Loose
}

export interface TopUp {
  type_name: string
  recharge_number: string
  company: string
  createtime: Loose
  status: Loose
  /** Its face value, and what is paid for it. */
  pay_money: string
  totalprice: string
  payorderid?: Loose
}
