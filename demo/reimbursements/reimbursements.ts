import type { ReimbursementRecord } from '@/records/reimbursement'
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

/** Where the money goes, by the way that its member has chosen. */
const accountFields: Record<string, string[]> = {
  支付宝: ['aliaccountname', 'aliaccount'],
  银行卡: ['bankname', 'bankcarduser', 'bankcardnum'],
}

export function accountFor(member: Member, paytype: string): Partial<ReimbursementRecord> {
  const [accounts] = payoutAccounts.of(member).rows
  return Object.fromEntries((accountFields[paytype] ?? []).map((field) => [field, accounts[field]]))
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
