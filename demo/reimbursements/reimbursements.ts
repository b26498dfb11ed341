import type { ReimbursementRecord } from '@/records/reimbursement'
import type { Fields } from '../ask'
import type { Member } from '../members'
import { ofMember } from '../records'
import { timeText } from '../texts'
import { payoutAccounts } from '../wallets/withdrawals'

interface Reimbursement extends ReimbursementRecord {
  id: number
}

export const newReimbursement = ({ nickname, tel }: Member) => ({
  nickname,
  tel,
  realname: '林晓夏',
  createtime: timeText().slice(0, 16),
  status: 0,
  payment_status: 0,
})

/** Where the money goes, by the way that its member has chosen. They keep one code, of whichever app. */
export function accountFor(member: Member, paytype: string): Partial<ReimbursementRecord> {
  const [accounts]: Fields[] = payoutAccounts.of(member).rows
  const { aliaccountname, aliaccount, bankname, bankcarduser, bankcardnum, paycode: wxpaycode } = accounts
  const ways: Record<string, Partial<ReimbursementRecord>> = {
    支付宝: { aliaccountname, aliaccount },
    银行卡: { bankname, bankcarduser, bankcardnum },
    收款码: { wxpaycode },
  }
  return ways[paytype] ?? {}
}

/** The invoices that members want to be paid back. */
export const reimbursements = ofMember<Reimbursement>((member) => [
  {
    ...newReimbursement(member),
    status: 1,
    payment_status: 2,
    authenticity: 1,
    paytype: '支付宝',
    aliaccountname: '林晓夏',
    aliaccount: member.tel,
    money: '36.00',
    invoicepic: '/upload/certificate.svg',
    consumepic: '/upload/bowls.svg',
  },
])
