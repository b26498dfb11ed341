type Value = number | string

/** The settings of the designer's product block that its cards read. */
export interface GridParams {
  /** "1" spreads the price line; "2" with `nowbuy` 1 has a button to buy at once. */
  style?: Value
  nowbuy?: Value
  /** Each 1: the line shows. */
  brand?: Value
  barcode?: Value
  guige?: Value
  unit?: Value
  ggstock?: Value
  valid_time?: Value
  remark?: Value
}
