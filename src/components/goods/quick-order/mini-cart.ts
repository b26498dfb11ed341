import { same, toList, toNumber } from '@/app/values'
import type { ProductRecord } from '@/records/product'

type Value = number | string

/** What a quick-order page has in its cart, as the server keeps it. */
export interface MiniCart {
  list?: MiniCartLine[]
  totalprice?: Value
}

/** What is shown of a line. */
export interface OrderLine {
  num: Value
  name: string
  ggname?: string
  pic?: string
  sell_price?: Value
}

export interface MiniCartLine extends OrderLine {
  proid: Value
  ggid: Value
}

/** A category with all its products. */
export interface QuickCategory {
  id: Value
  name: string
  prolist?: ProductRecord[]
}

/** How many pieces are in the cart, of one product or in all. */
export function piecesIn(cart: MiniCart | undefined, proid?: Value): number {
  return toList(cart?.list)
    .filter((line) => proid === undefined || same(line.proid, proid))
    .reduce((sum, { num }) => sum + toNumber(num), 0)
}

/** All lines as the checkout takes them. */
export function prodataOf(cart: MiniCart | undefined): string {
  return toList(cart?.list)
    .map(({ proid, ggid, num }) => [proid, ggid, num].join())
    .join('-')
}
