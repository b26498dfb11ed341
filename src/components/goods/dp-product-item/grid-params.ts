import type { Loose } from '@/records/loose'

/** The settings of the designer's product block that its cards read. */
export interface GridParams {
  /** "1" spreads the price line; "2" with `nowbuy` 1 has a button to buy at once. */
  style?: Loose
  nowbuy?: Loose
  /** Each 1: the line shows. */
  brand?: Loose
  barcode?: Loose
  guige?: Loose
  unit?: Loose
  ggstock?: Loose
  valid_time?: Loose
  remark?: Loose
}
