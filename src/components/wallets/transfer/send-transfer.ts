import { cashierLink, isOn, isSet, personName, type OpenPage } from '@/app'
import { ownLink } from '@/components/account/return-link'
import type { Loose } from '@/records/loose'
import type { FoundMember } from '@/records/found-member'

interface TransferAnswer {
  /** A fee that is paid first. */
  payorderid?: Loose
  /** 1: the member has no payment password yet. */
  set_paypwd?: Loose
}

/** Passes `what` on to another member, after a question that names both. */
export function sendTransfer(
  page: OpenPage,
  endpoint: string,
  data: object,
  { what, to, verb }: { what: string; to: FoundMember; verb: string },
) {
  return page.act<TransferAnswer>(endpoint, data, {
    confirm: `${what}将转给${personName(to.nickname)}（ID：${to.id}），确定要${verb}吗？`,
    quiet: ({ payorderid }) => isSet(payorderid),
    then: ({ payorderid }) =>
      page.goto(isSet(payorderid) ? cashierLink(payorderid) : ownLink(page.opt.tourl)),
    refused({ set_paypwd }) {
      if (isOn(set_paypwd)) page.after(2000, () => page.goto('/pagesExt/my/paypwd'))
      else page.getdata()
    },
  })
}
