import type { Loose } from './loose'
import type { PayoutAccounts } from './withdraw'

/** An invoice that a member wants to be paid back, as member and staff see it. */
export interface ReimbursementRecord extends Omit<PayoutAccounts, 'to_set_adapay'> {
  id: Loose
  nickname?: string
  realname?: string
  tel?: string
  createtime?: string
  /** 0 awaits its review, 1 approved, 2 rejected, 3 closed. */
  status?: Loose
  /** 0 not paid, 1 to be paid, 2 paid, 3 closed. */
  payment_status?: Loose
  /** The pictures of the invoice and of what was bought, joined by ",". */
  invoicepic?: string | string[]
  consumepic?: string | string[]
  /** The way to pay it out, by its label. */
  paytype?: string
  /** 1 a real invoice, 2 a false one. */
  authenticity?: Loose
  money?: Loose
  /** Pictures of the member's payment codes. */
  wxpaycode?: string
  alipaycode?: string
}
