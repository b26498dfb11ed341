/*
 * Types the answers about reimbursements, keyed by endpoint. Staff and members get the same record
 * type, and a list may arrive as ''.
 */
import type { Loose } from '@/records/loose'
import type { ReimbursementRecord } from '@/records/reimbursement'
import type { WithdrawAnswer } from '@/records/withdraw'

export interface ReimbursementsAnswers {
  'ApiAdminInvoiceBaoxiao/edit': {
    data: ReimbursementRecord
  }
  'ApiAdminInvoiceBaoxiao/recordlist': { datalist: ReimbursementRecord[] | '' }
  'ApiInvoiceBaoxiao/index': FormAnswer
  'ApiInvoiceBaoxiao/recordlist': { datalist: ReimbursementRecord[] | '' }
}

/**
 * Omit comes first because an extending interface can't turn a required inherited field into an
 * optional one.
 */
interface FormAnswer extends Omit<WithdrawAnswer, 'sysset'> {
  /** Empty where nothing is paid out. */
  sysset?: WithdrawAnswer['sysset']
  set?: { pic?: string; shuoming?: string; upload_tips?: string }
  userinfo: WithdrawAnswer['userinfo'] & { discount_money?: Loose }
}
