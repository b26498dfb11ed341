/**
 * Defines the shape of a product and a list of six goods that differ just in id and name.
 */
export interface Good {
  id: number
  bid: number
  cid: number
  name: string
  sellpoint: string
  pic: string
  price: number
  market: number
  stock: number
  sales: number
  specs?: Record<string, string[]>
  detail: string[]
}
const base = {
  bid: 0,
  cid: 1,
  sellpoint: '',
  pic: 'a.svg',
  price: 12,
  market: 20,
  stock: 5,
  sales: 1,
  detail: [],
}
/**
 * The spread is shallow, so the six share one `detail` array.
 */
export const goods: Good[] = [1, 2, 3, 4, 5, 6].map((id) => ({ ...base, id, name: `陶瓷马克杯 ${id}` }))
