import { same, toList, toNumber } from '@/app/values'
import type { ProductRecord } from '@/records/product'
import type { Loose } from '@/records/loose'

/** What a quick-order page has in its cart, as the server keeps it. */
export interface MiniCart {
  list?: MiniCartLine[]
  totalprice?: Loose
}

/** What is shown of a line. */
export interface OrderLine {
  num: Loose
  name: string
  ggname?: string
  pic?: string
  sell_price?: Loose
}

export interface MiniCartLine extends OrderLine {
  proid: Loose
  ggid: Loose
}

/** A category with all its products. */
export interface QuickCategory {
  id: Loose
  name: string
  prolist?: ProductRecord[]
}

/** How many pieces are in the cart, of one product or in all. */
export function piecesIn(cart: MiniCart | undefined, proid?: Loose): number {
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
