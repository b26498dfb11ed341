import type { Loose } from '@/records/loose'
import type { PayoutAccounts } from '@/records/withdraw'

/** What somebody wants to have paid out. */
export interface PayoutRequest extends PayoutAccounts {
  id: Loose
  headimg?: string
  nickname?: string
  mid?: Loose
  money?: Loose
  /** What of it the platform keeps. */
  fee?: Loose
  paytype?: string
  createtime?: Loose
  status?: Loose
  /** Why it was refused. */
  reason?: string
}

/** What waits to be judged or paid stands out, and what was refused. */
export const lookOf = (status: unknown) =>
  (['price', 'price', 'bad', 'soft'] as const)[parseInt(String(status))]

/** Where the money goes, by the way that was chosen. */
export function accountOf({ paytype = '', ...request }: PayoutRequest): [label: string, value?: string][] {
  if (paytype.includes('支付宝'))
    return [
      ['支付宝户名', request.aliaccountname],
      ['支付宝账号', request.aliaccount],
    ]
  if (paytype.includes('银行卡'))
    return [
      ['开户银行', request.bankname],
      ['持卡人', request.bankcarduser],
      ['银行卡号', request.bankcardnum],
    ]
  if (/微信|收款码|余额|积分/.test(paytype)) return []
  // A way of the operator's own, with any name.
  return [
    ['姓名', request.customaccountname],
    ['账号', request.customaccount],
    ['手机号', request.customtel],
  ]
}

/** The picture that is scanned to pay. */
export const codeOf = ({ paytype, paycode }: PayoutRequest) =>
  paytype === '收款码' && paycode ? [paycode] : undefined
