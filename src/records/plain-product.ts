/** Something that is sold as it is, without specifications. */
export interface PlainProductRecord {
  id: number | string
  name: string
  pic?: string
  pics?: string[] | ''
  sell_price?: number | string
  /** What the seller says of it, in HTML. */
  detail?: string
  content?: string
}
