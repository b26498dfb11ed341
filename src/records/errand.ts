import type { LineOrderDetail } from './line-order'
import type { Loose } from '@/records/loose'

/** An order for a rider to fetch something and bring it elsewhere; its ends are called "take_..." and "send_...". */
export interface ErrandOrder extends LineOrderDetail {
  name?: string
  pic?: string
  weight?: Loose
  tip_fee?: Loose
  message?: string
  expect_take_time?: string
  [end: `${'take' | 'send'}_${string}`]: Loose | undefined
}
