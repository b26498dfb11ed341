/*
 * Turns a member's record into labelled figures with links. Two tables describe the wallets and
 * the further funds; walletsOf picks from the first by switch or amount, fundsOf takes the second
 * whole or not at all. Both hand each entry to figureOf, which reads, formats and labels the
 * amount. The order of a table is the order on the screen.
 */
import { isOn, t, toNumber, yuan } from '@/app'
import { isNull } from '@/app/checks'
import type { Userinfo, UserinfoParams, WalletField, WalletSwitch } from '@/records/userinfo'

interface Wallet {
  /** The field of the member's record, and how it is called. */
  field: WalletField
  /**
   * Goes through t, but only where label is absent or answers undefined.
   */
  word: string
  link: string
  /** The designer's switch; without one the wallet shows while the member has it. */
  on?: WalletSwitch
  /**
   * Replaces the plain field where the figure needs more of the record than one field.
   */
  value?(userinfo: Userinfo): unknown
  /**
   * Its answer is shown as it is, so a label that needs t has to call it itself.
   */
  label?(params: UserinfoParams): string | undefined
}

const wallets: Wallet[] = [
  { on: 'moneyshow', field: 'money', word: '余额', link: '/pagesExt/money/recharge' },
  { on: 'commissionshow', field: 'commission', word: '佣金', link: '/pages/commission/index' },
  { on: 'scoreshow', field: 'score', word: '积分', link: '/pagesExt/my/scorelog' },
  { on: 'digital_rightsshow', field: 'digital_rights', word: '数权', link: '/pagesExt/my/digital_rights' },
  {
    on: 'bscoreshow',
    field: 'bscore',
    word: '积分',
    link: '/pagesExt/my/bscore',
    // Both parts may be texts, and '5' + '10' would join to '510'. Rounding hides binary
    // remainders such as 0.1 + 0.2, and the leading plus makes it a number again, so 15 doesn't
    // read 15.00.
    value: ({ bscore, score }) => +(toNumber(bscore) + toNumber(score)).toFixed(2),
    // Being a function, it calls t for each figure and not once when the module loads.
    label: () => `总${t('积分')}`,
  },
  { on: 'servicefeeshow', field: 'service_fee', word: '服务费', link: '/pagesB/service_fee/recharge' },
  { on: 'couponshow', field: 'couponcount', word: '优惠券', link: '/pages/coupon/mycoupon' },
  {
    on: 'formshow',
    field: 'formcount',
    word: '',
    link: '/pagesA/form/formlog?st=1',
    label: ({ formtext }) => formtext,
  },
  { field: 'fuchi_money', word: '扶持金', link: '/pagesExt/my/fuchi' },
  { field: 'gongxian', word: '贡献', link: '/pagesExt/my/gongxianLog' },
  { on: 'xiaofeishow', field: 'xiaofei_money', word: '冻结佣金', link: '/pagesA/my/xiaofeimoneylog' },
  { on: 'freezecreditshow', field: 'freeze_credit', word: '冻结账户', link: '/pagesB/my/freezecreditlog' },
  { on: 'bonuspoolshow', field: 'bonus_pool_money', word: '贡献值', link: '/pagesA/bonuspool/withdraw' },
  { on: 'overdraftmoneyshow', field: 'overdraft_money', word: '信用额度', link: '/pagesA/overdraft/detail' },
  {
    on: 'commissionwithdrawscoreshow',
    field: 'commission_withdraw_score',
    word: '提现积分',
    link: '/pagesB/my/commissionwithdrawscorelog',
  },
  { on: 'fhcopiesshow', field: 'fhcopies', word: '分红份数', link: '/pagesA/my/fhcopieslog' },
  { on: 'tongzhengshow', field: 'tongzheng', word: '通证', link: '/pagesA/my/tongzhenglog' },
  {
    on: 'greenscoreshow',
    field: 'green_score',
    word: '绿色积分',
    link: '/pagesB/greenscore/greenscorelognew',
  },
  { on: 'activecoinshow', field: 'active_coin', word: '激活币', link: '/pagesB/my/activecoinlog' },
  {
    on: 'scoreweightshow',
    field: 'buy_fenhong_score_weight',
    word: '',
    link: '/pagesB/my/scoreweightlog',
    label: () => '积分权',
  },
  { on: 'showsilvermoney', field: 'silvermoney', word: '银值', link: '/pagesB/my/silvermoneylog' },
  { on: 'showgoldmoney', field: 'goldmoney', word: '金值', link: '/pagesB/my/goldmoneylog' },
  {
    on: 'showinviteredpacket',
    field: 'inviteredpacketnum',
    word: '',
    link: '/pagesB/inviteredpacket/redpacketlist',
    label: () => '红包',
  },
]

/**
 * None of these has a switch or a label of its own.
 */
const funds: Wallet[] = [
  ...(['2', '3', '4', '5'] as const).map((place) => ({
    field: `money${place}` as const,
    word: `余额${place}`,
    link: `/pagesExt/othermoney/withdraw?type=money${place}`,
  })),
  { field: 'frozen_money', word: '冻结金额', link: '/pagesExt/othermoney/frozen_moneylog' },
]

export interface Figure {
  value: unknown
  label: string
  link: string
}

/** What the member has in the wallets that the designer shows. */
export function walletsOf(params: UserinfoParams, userinfo: Userinfo): Figure[] {
  // A switched wallet shows even without an amount, then as 0; one without a switch needs an
  // amount of zero or more. The service fee must pass a second test, whatever its switch says.
  return wallets
    .filter(({ on, field }) => (on ? isOn(params[on]) : isHeld(userinfo[field])))
    .filter(({ field }) => field !== 'service_fee' || !isNull(userinfo.service_fee))
    .map((wallet) => figureOf(wallet, params, userinfo))
}

/** The further funds of an operator that has them. */
export function fundsOf(userinfo: Userinfo): Figure[] {
  // One status governs all the funds, so empty ones are listed too. The empty params suffice
  // because no fund reads them.
  return isOn(userinfo.othermoney_status) ? funds.map((fund) => figureOf(fund, {}, userinfo)) : []
}

const isHeld = (amount: unknown) => amount !== undefined && toNumber(amount) >= 0

/** The others count points, shares and the like. */
const isMoney = (field: WalletField) => /(money\d?|commission)$/.test(field)

function figureOf({ field, word, link, value, label }: Wallet, params: UserinfoParams, userinfo: Userinfo) {
  // A computed 0 survives the ??, while a missing, null or empty field becomes 0. The text '0.00'
  // is truthy and stays.
  const owned = value?.(userinfo) ?? (userinfo[field] || 0)
  // The field's ending decides on yuan: money2 and frozen_money get it, commission_withdraw_score
  // doesn't.
  return { value: isMoney(field) ? yuan(owned) : owned, label: label?.(params) ?? t(word), link }
}
