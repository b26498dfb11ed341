import type { Loose } from '@/records/loose'
import type { StaffAccount, StaffRights } from '@/records/staff'

export interface FinanceAnswers {
  'ApiAdminFinance/expendEdit': {
    info?: { id?: Loose; money?: Loose; remark?: string; /** Its category. */ cid?: Loose } | ''
    clist?: { id: Loose; name: string }[] | ''
  }
  'ApiAdminFinance/index': FinanceHome
}

interface FinanceHome extends StaffAccount {
  auth_data?: StaffRights
  /** What has been paid since midnight: all of it, for orders, at the till, and into balances; less what went back. */
  today?: { money?: Loose; order?: Loose; maidan?: Loose; recharge?: Loose; refund?: Loose }
  /** How many withdrawals of members wait for the staff. */
  todo?: { withdraw?: Loose; comwithdraw?: Loose; yuebaowithdraw?: Loose }
}
