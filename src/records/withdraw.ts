import type { Loose } from '@/records/loose'

/** Where a member's money can be paid out to. */
export interface PayoutAccounts {
  /** Who holds the Alipay account. */
  aliaccountname?: string
  aliaccount?: string
  bankname?: string
  bankcarduser?: string
  bankcardnum?: string
  paycode?: string
  /** 1: the card for this service is still missing. */
  to_set_adapay?: Loose
  customaccountname?: string
  customaccount?: string
  customtel?: string
}

/** The ways that the operator has switched on, and what it says of withdrawals. */
export interface PayoutSettings {
  withdraw_weixin?: Loose
  withdraw_aliaccount?: Loose
  withdraw_bankcard?: Loose
  withdraw_adapay?: Loose
  withdraw_aliaccount_xiaoetong?: Loose
  withdraw_bankcard_xiaoetong?: Loose
  withdraw_aliaccount_linghuoxin?: Loose
  withdraw_bankcard_linghuoxin?: Loose
  withdraw_bankcard_allinpayYunst?: Loose
  withdraw_paycode?: Loose
  custom_status?: Loose
  /** The operator's own way. */
  custom_name?: string
  /** 1: the bank card is entered with an identity. */
  withdraw_huifu?: Loose
  withdraw_desc?: string
  withdrawmin?: Loose
  /** Percent. */
  withdrawfee?: Loose
  withdrawmul?: Loose
}

/** What a withdrawal page gets from the server; balance and limits have names of their own on some pages. */
export interface WithdrawAnswer {
  userinfo: PayoutAccounts & { money?: Loose }
  sysset: PayoutSettings
  /** Cards are kept in a list, of which `bank` is the default. */
  selectbank?: unknown
  bank?: { bankname?: string; bankcardnum?: string } | null | ''
}
