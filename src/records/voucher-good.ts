type Value = number | string

/** What a voucher of a group purchase stands for. */
export interface VoucherGood {
  /** Of the product. */
  id: Value
  name: string
  /** The chosen specification; none yet at 0 or below. */
  ggid: Value
  ggname?: string
  /** 1: its price is shown. */
  ggpricetype?: Value
  ggprice?: Value
  num: Value
  /** The voucher's. */
  code?: string
}
