/** A product as lists, product pages and purchase dialogs receive it. */
export interface ProductRecord {
  id: number | string
  bid?: number | string
  name: string
  pic: string
  sell_price: number | string
  market_price?: number | string
  stock?: number | string
  sales?: number | string
  sellpoint?: string
}
