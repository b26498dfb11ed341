import type { Fields } from '../ask'
import type { Good } from './goods'

/** Goods that are sold on terms of their own, by id; as the server sends them. */
const terms: Record<number, Fields> = {
  5: { shop_yuding: 1, yuding_stock: 20 },
  14: { limit_start: 2 },
  24: { perlimitdan: 5 },
  38: { perlimitdan: 1 },
}

export function termsOf(good: Good): Fields {
  return { product_type: 0, limit_start: 0, perlimitdan: 0, ...terms[good.id] }
}
