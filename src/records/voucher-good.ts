import type { Loose } from '@/records/loose'

/** What a voucher of a group purchase stands for. */
export interface VoucherGood {
  /** Of the product. */
  id: Loose
  name: string
  /** The chosen specification; none yet at 0 or below. */
  ggid: Loose
  ggname?: string
  /** 1: its price is shown. */
  ggpricetype?: Loose
  ggprice?: Loose
  num: Loose
  /** The voucher's. */
  code?: string
}
