import type { ReimbursementRecord } from '@/records/reimbursement'
import type { Member } from '../members'
import { ofMember } from '../records'
import { timeText } from '../texts'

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

/** The invoices that members want to be paid back. */
export const reimbursements = ofMember<Reimbursement>((member) => [
  {
    ...newReimbursement(member),
    status: 1,
    payment_status: 2,
    authenticity: 1,
    paytype: '支付宝',
    invoicepic: '/upload/certificate.svg',
    consumepic: '/upload/bowls.svg',
  },
])
