import type { Loose } from '@/records/loose'

/** What one member pays another outside the app. */
export interface OfflinePayment {
  id: Loose
  /** Who pays, and who gets it. */
  mid: Loose
  tomid: Loose
  commission: Loose
  remark?: string
  /** The place of its tab. */
  status: Loose
  createtime?: string
  headimg?: string
  nickname?: string
  levelname?: string
  tel?: string
  s_headimg?: string
  s_nickname?: string
  s_levelname?: string
  s_tel?: string
  /** The picture that proves the payment. */
  pic?: string
  /** Why the one who gets it objects. */
  objection?: string
}
