import { cashierLink, isOn, isSet, personName, t, type OpenPage } from '@/app'
import { ownLink } from '@/components/account/return-link'
import type { Loose } from '@/records/loose'
import type { FoundMember } from '@/records/found-member'
import { toldByLog, type LoggedFund } from '../fund-trace'

interface TransferAnswer {
  /** A fee that is paid first. */
  payorderid?: Loose
  /** 1: the member has no payment password yet. */
  set_paypwd?: Loose
}

interface Transfer {
  fund: LoggedFund
  amount: number
  to: FoundMember
  verb: string
  /** A fee is paid first, and nothing passed on before. */
  atCashier?: boolean
}

/** Passes some of a fund on to another member, after a question that names both. */
export function sendTransfer(
  page: OpenPage,
  endpoint: string,
  data: object,
  { fund, amount, to, verb, atCashier }: Transfer,
) {
  const what = `${amount}${fund === 'money' ? '元' : t('积分')}`
  const name = personName(to.nickname)
  return page.act<TransferAnswer>(endpoint, data, {
    confirm: `${what}将转给${name}（ID：${to.id}），确定要${verb}吗？`,
    quiet: ({ payorderid }) => isSet(payorderid),
    then: ({ payorderid }) =>
      page.goto(isSet(payorderid) ? cashierLink(payorderid) : ownLink(page.opt.tourl)),
    refused({ set_paypwd }) {
      if (isOn(set_paypwd)) page.after(2000, () => page.goto('/pagesExt/my/paypwd'))
      else page.getdata()
    },
    ...(atCashier ? { lost: 'again' } : toldByLog(fund, -amount, name)),
  })
}
