import { App, assumed, isOn, isRefused, isSet, t, type OpenPage } from '@/app'
import type { WithdrawAnswer } from '@/records/withdraw'
import { affordable, minimum, positive } from './amount-checks'

/** One way out for the member's money, as a form offers it. */
export interface Way {
  /** What is sent for it. */
  value: string
  label: string
  icon?: string
  note?: string
  /** The page on which its account is entered, and how the link is called. */
  account?: [text: string, page: string]
  /** An account that is missing: what is told, and the page that it leads to. */
  missing?: [msg: string, page: string]
  /** The card that is paid to, where members keep a list of them. */
  card?: string
  /** It pays into another fund of the member. */
  isFund?: boolean
}

const cash = 'static/img/withdraw-cash.png'
const alipay: [string, string] = ['设置支付宝账户', '/pagesExt/my/setaliaccount']
const card: [string, string] = ['设置银行卡账户', '/pagesExt/my/setbankinfo']
const payCode = '收款码'
const codePage = '/pagesB/my/setpaycode'
export const cardList = '/pagesA/banklist/bank?fromPage=commission'

/** A way that pays into another fund of the member; what is sent for it is never renamed. */
export const intoFund = (value: string, more: Partial<Way> = {}): Way => ({
  value,
  label: t(value),
  icon: cash,
  isFund: true,
  ...more,
})

type Offer = (answer: WithdrawAnswer) => Way | false

const plain = (label: string, more: Partial<Way> = {}): Way => ({ value: label, label, icon: cash, ...more })

/** Every way that the platform knows, in the order in which forms list them. */
const ways = {
  weixin: ({ sysset }) =>
    isOn(sysset.withdraw_weixin) && plain('微信钱包', { icon: 'static/img/withdraw-weixin.png' }),
  aliaccount: ({ sysset, userinfo }) =>
    isOn(sysset.withdraw_aliaccount) &&
    plain('支付宝', {
      icon: 'static/img/withdraw-alipay.png',
      account: alipay,
      missing: userinfo.aliaccount ? undefined : ['请先设置支付宝账号', alipay[1]],
    }),
  bankcard: (answer) =>
    isOn(answer.sysset.withdraw_bankcard) &&
    plain('银行卡', {
      ...cardOf(answer),
      ...(isOn(answer.sysset.withdraw_huifu) && { account: [card[0], '/pagesExt/my/sethuifuinfo'] }),
    }),
  adapay: ({ sysset, userinfo }) =>
    isOn(sysset.withdraw_adapay) &&
    plain('汇付天下银行卡', {
      missing: isOn(userinfo.to_set_adapay)
        ? ['请先设置汇付天银行卡信息', '/pagesExt/my/setadapayinfo']
        : undefined,
    }),
  aliaccount_xiaoetong: ({ sysset }) =>
    isOn(sysset.withdraw_aliaccount_xiaoetong) && plain('小额通支付宝', { account: alipay }),
  bankcard_xiaoetong: ({ sysset }) =>
    isOn(sysset.withdraw_bankcard_xiaoetong) && plain('小额通银行卡', { account: card }),
  aliaccount_linghuoxin: ({ sysset }) =>
    isOn(sysset.withdraw_aliaccount_linghuoxin) && plain('灵活薪支付宝', { account: alipay }),
  bankcard_linghuoxin: ({ sysset }) =>
    isOn(sysset.withdraw_bankcard_linghuoxin) && plain('灵活薪银行卡', { account: card }),
  bankcard_allinpayYunst: ({ sysset }) =>
    isOn(sysset.withdraw_bankcard_allinpayYunst) && plain('云商通银行卡'),
  paycode: ({ sysset }) =>
    isOn(sysset.withdraw_paycode) &&
    plain(payCode, {
      icon: 'static/img/withdraw-code.png',
      account: ['设置收款码', codePage],
    }),
  custom({ sysset, userinfo }) {
    const { custom_status, custom_name } = sysset
    if (!isOn(custom_status) || !custom_name) return false
    const page = '/pagesB/my/setcustomaccount'
    const { customaccountname, customaccount, customtel } = userinfo
    const isComplete = customaccountname && customaccount && customtel
    return plain(custom_name, {
      account: [`设置${custom_name}账户`, page],
      missing: isComplete ? undefined : [`请先设置${custom_name}账户信息`, page],
    })
  },
} satisfies Record<string, Offer>

export type WayName = keyof typeof ways

export const allWays = Object.keys(ways) as WayName[]

/** What is chosen at first: never a way whose account nobody has checked. */
export const usualFirst: WayName[] = [
  'weixin',
  'aliaccount',
  'bankcard',
  'aliaccount_linghuoxin',
  'bankcard_linghuoxin',
  'bankcard_allinpayYunst',
  'paycode',
  'custom',
]

/** Those of the named ways that are switched on. */
export function offered(names: WayName[], answer: WithdrawAnswer): Way[] {
  return names.flatMap((name) => (ways[name] as Offer)(answer) || [])
}

/** The first of the named ways that is switched on. */
export function firstOf(names: WayName[], answer: WithdrawAnswer): Way | undefined {
  return offered(names, answer)[0]
}

/** Whether there is an account to pay to; else the member is led to where it is entered. */
export async function hasAccount(page: OpenPage, way?: Way): Promise<boolean> {
  const missing = way?.missing ?? (way?.value === payCode && (await missingCode()))
  if (!missing) return true
  await App.alert(missing[0])
  page.goto(missing[1])
  return false
}

/** No form tells whether the member has a payment code, only the page that keeps it. */
async function missingCode(): Promise<Way['missing']> {
  const kept = await App.showLoading(() => App.report<{ data?: { paycode?: string } }>(assumed.payCodes))
  const isMissing = kept && !isRefused(kept) && !kept.data?.paycode
  return isMissing ? ['请先设置收款码', codePage] : undefined
}

/** Small forms know only the bank card in the member's profile. */
export function withProfileCard<T extends WithdrawAnswer>(answer: T): T {
  return { ...answer, selectbank: false, sysset: { ...answer.sysset, withdraw_huifu: 0 } }
}

const smallWays: WayName[] = ['weixin', 'aliaccount', 'bankcard']

/**
 * Three ways and three checks: what most small forms say of a withdrawal. Where all accounts are entered on one page of
 * their own, that is `accounts`; only some of these forms have a link to it, and some ask who holds an Alipay account.
 */
export function smallForm(accounts?: string, { isLinked = !accounts, asksHolder = false } = {}) {
  const own = ({ account, missing, ...way }: Way): Way => ({
    ...way,
    account: isLinked && account ? [account[0], accounts ?? account[1]] : undefined,
    missing: missing && [missing[0], accounts ?? missing[1]],
  })
  const waysOf = (answer: WithdrawAnswer) => {
    const found = offered(smallWays, withProfileCard(answer))
    const alipay = found.find(({ value }) => value === '支付宝')
    // Who has never been asked for a name needs none.
    if (asksHolder && alipay && answer.userinfo.aliaccountname === '')
      alipay.missing = ['请先设置支付宝户名', '']
    return found.map(own)
  }
  return {
    ways: waysOf,
    /** Where nothing else is switched on it is the bank card, whatever its own switch says. */
    first: ({ sysset, ...answer }: WithdrawAnswer): Way | undefined =>
      waysOf({ ...answer, sysset: { ...sysset, withdraw_bankcard: 1 } })[0],
    checks: [positive, minimum, affordable],
  }
}

/** The card of the list that is the default, or the one in the member's profile. */
function cardOf({ selectbank, bank, userinfo }: WithdrawAnswer): Pick<Way, 'account' | 'card' | 'missing'> {
  const msg = '请先设置完整银行卡信息'
  if (isSet(selectbank)) {
    if (bank && bank.bankcardnum)
      return { account: [card[0], cardList], card: `${bank.bankname ?? ''} ${bank.bankcardnum}` }
    const add = '/pagesA/banklist/bankadd'
    return { account: [card[0], add], missing: [msg, add] }
  }
  const { bankname, bankcarduser, bankcardnum } = userinfo
  const isComplete = bankname && bankcarduser && bankcardnum
  return { account: card, missing: isComplete ? undefined : [msg, card[1]] }
}
