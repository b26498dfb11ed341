/*
 * Types the answers for buying vouchers and choosing a store. The store may be absent or '', so
 * test it before reading its fields.
 */
import type { Loose } from '@/records/loose'
import type { StoreRecord } from '@/records/store'
import type { VoucherGood } from '@/records/voucher-good'

export interface VouchersAnswers {
  'ApiDouyinGroupbuy/buy': {
    products: VoucherGood[]
    mendian?: StoreRecord | ''
  }
  'ApiDouyinGroupbuy/index': {
    mendian?: StoreRecord | ''
    mendian_tip?: string
    bid?: Loose
    /** A picture that explains the steps. */
    step?: string
    copyright?: string
    copyright_link?: string
  }
  'ApiDouyinGroupbuy/selmendian': { datalist: StoreRecord[] | '' }
}
