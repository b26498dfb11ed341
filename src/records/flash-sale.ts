import type { ProductRecord } from './product'

type Value = number | string

/** When something is sold. */
export interface SaleWindow {
  /** 0 not begun, 1 running, 2 over. */
  seckill_status?: Value
  /** Unix seconds. */
  starttime?: Value
  endtime?: Value
}

/** A product as the list of flash sales shows it. */
export type FlashSaleRow = ProductRecord & SaleWindow
