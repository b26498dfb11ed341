/** One change of a fund. */
export interface FundLogRow {
  id?: number | string
  remark?: string
  createtime?: number | string
  /** Of withdrawals: how it stands, and why it was refused. */
  status?: number | string
  reason?: string
  /** What of it the platform keeps. */
  fee?: number | string
  paytype?: string
}
