import { t, toList } from '@/app'
import type { CashierRecord } from '@/records/pay-order'
import { partOf } from './choice'
import { isPointsOnly } from './ways'

/** What an answer to a payment means. */
export type Outcome =
  | 'refused'
  | 'paid'
  /** WeChat or Alipay takes over with the answer's data. */
  | 'app'
  /** The payment goes on at the web address in the answer's data. */
  | 'page'
  /** Its message must be read, then its link leads on. */
  | 'told'
  /** Only the pay order itself can tell. */
  | 'unclear'

/** What may be shown between a payment and the page it leads to. */
export type Extra = 'invitation' | 'cashback' | 'gifts'

/** What a way of paying may send beside the pay order and its type. */
export interface Sent {
  is_maidan: string | number
  paypwd: string
  pay_type: string
  combines: Record<string, number>
}

/** How a way of paying goes from the tap to the page after it. */
interface Road {
  /** Asked before anything is sent; `sum` is what leaves the member's purse. */
  asks?: (record: CashierRecord, sum: string) => string
  /** Takes the member's own money, which a pay password may guard. */
  ownMoney?: boolean
  sends?: (sent: Sent) => object
  /** By status; `else` are all others. */
  outcomes: Record<string, Outcome> & { else: Outcome }
  extras: Extra[]
  /** Where a payment leads, the pay order's own target unless said. */
  target?: (record: CashierRecord, status: unknown) => string
}

const byWallet = (wallet: string): Road => ({
  asks: (record, sum) => `确定${isPointsOnly(record) ? '' : `用${t(wallet)}`}支付${sum}吗?`,
  ownMoney: true,
  sends: ({ is_maidan, paypwd, pay_type, combines }) => ({ is_maidan, paypwd, pay_type, combines }),
  outcomes: { 0: 'refused', 2: 'paid', else: 'unclear' },
  extras: ['invitation', 'cashback', 'gifts'],
})

/** What pays a part beside an app: the balance, which needs the password too, or 元宝. */
const parts = ({ combines, paypwd, pay_type }: Sent) => ({
  combines,
  ...(combines.moneypay && paypwd && { paypwd }),
  ...(pay_type && { pay_type }),
})

const byWechat: Road = {
  sends: (sent) => ({ is_maidan: sent.is_maidan, ...parts(sent) }),
  outcomes: { 0: 'refused', 2: 'paid', 3: 'told', else: 'app' },
  extras: ['invitation', 'cashback', 'gifts'],
}

const byAlipay: Road = {
  sends: (sent) => ({ alipayPluginOrder: 0, sourceId: '', ...parts(sent) }),
  outcomes: { 0: 'refused', 2: 'paid', else: 'app' },
  extras: ['invitation', 'gifts'],
}

/** The order goes ahead and is paid later. */
const later = (asks: Road['asks']): Road => ({
  asks,
  outcomes: { 0: 'refused', 2: 'paid', else: 'unclear' },
  extras: [],
})

const roads: Record<string, Road> = {
  1: byWallet('余额'),
  71: byWallet('冻结佣金'),
  38: byWallet('信用额度'),
  2: byWechat,
  51: { outcomes: { 1: 'page', else: 'refused' }, extras: ['invitation', 'gifts'] },
  4: later(({ codtxt }) => `确定要${codtxt}吗?`),
  41: later(({ pay_month_txt }) => `确定要${pay_month_txt}支付吗?`),
  5: {
    asks: () => `确定要${t('转账汇款')}吗?`,
    outcomes: { 1: 'paid', 2: 'paid', else: 'refused' },
    extras: [],
    target: ({ payorder }, status) =>
      Number(status) === 2 ? `/pagesExt/pay/transfer?id=${payorder.id}` : '/pagesExt/order/orderlist',
  },
}

/** Nothing for the ways of other platforms. */
export function roadOf(typeid: string): Road | undefined {
  return partOf(typeid) === 'alipay' ? byAlipay : roads[typeid]
}

export function outcomeOf({ outcomes }: Road, status: unknown): Outcome {
  return outcomes[String(status)] ?? outcomes.else
}

/** What is shown after a payment: an invitation or else the cashback, then the gifts. */
export function extrasOf(
  extras: Extra[],
  { invite_free, payorder, give_coupon_list }: CashierRecord,
): Extra[] {
  const has = {
    invitation: !!(invite_free && invite_free.pic),
    cashback: !!payorder.ictips,
    gifts: !!toList(give_coupon_list)[0],
  }
  const [first] = extras.filter((extra) => extra !== 'gifts' && has[extra])
  return [...(first ? [first] : []), ...extras.filter((extra) => extra === 'gifts' && has.gifts)]
}
