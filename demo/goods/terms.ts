import type { Fields } from '../ask'
import type { Good } from './goods'

/** Goods that are sold on terms of their own, by id; as the server sends them. */
const terms: Record<number, Fields> = {
  // May be ordered ahead, one at a time: a deposit now, the rest once it is sent.
  5: {
    shop_yuding: 1,
    yuding_stock: 20,
    perlimitdan: 1,
    advance_price: '2560.00',
    balance_price: '10240.00',
  },
  10: wholesale(1, 5, '条', [5, 49, 95], [50, '', 88]),
  14: { limit_start: 2 },
  // Sold by units.
  23: { product_type: 6, limit_start: 2 },
  24: { perlimitdan: 5 },
  36: wholesale(0, 10, '本', [10, 49, 90], [50, '', 80]),
  38: { perlimitdan: 1 },
  // Made to a prescription.
  46: { product_type: 1 },
}

export function termsOf(good: Good): Fields {
  const gg_num = Object.keys(good.specs ?? {}).length
  return { product_type: 0, limit_start: 0, perlimitdan: 0, gg_num, ...terms[good.id] }
}

/** Type 1 holds every specification to the minimum and the tiers, type 0 their total. */
function wholesale(
  type: 0 | 1,
  limit_start: number,
  product_unit: string,
  ...tiers: [start: number, end: number | '', ratio: number][]
): Fields {
  const data = tiers.map(([start_num, end_num, ratio]) => ({ start_num, end_num, ratio }))
  return {
    product_type: 4,
    limit_start,
    product_unit,
    jieti_discount_type: type,
    jieti_discount_data: JSON.stringify(data),
  }
}
