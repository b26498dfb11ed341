export interface GiftPrice {
  score_price: number
  money_price: number
}

/** What the staff have set of gifts, by the id of the good: what it costs, and how it is shown. */
export const giftSettings = new Map<
  number,
  { price: GiftPrice; shown: { name: string; pic: string; pics: string[] } }
>()
