import type { ProductRecord } from './product'
import type { Loose } from '@/records/loose'

/** When something is sold. */
export interface SaleWindow {
  /** 0 not begun, 1 running, 2 over. */
  seckill_status?: Loose
  /** Unix seconds. */
  starttime?: Loose
  endtime?: Loose
}

/** A product as the list of flash sales shows it. */
export type FlashSaleRow = ProductRecord & SaleWindow
