import type { PriceNote } from '@/components/goods/product-card/card-rules'
import type { Levels } from '@/components/lists/category-browser/selection'

/** What the product cards of a page show beyond picture, name, price and sales. */
export interface ClassifyCardKind {
  notes: PriceNote[]
  /** Costs, dollars, and the operator's own look of price and inquiry button. */
  hasOwnPrices: boolean
  hasMorePrices: boolean
  marksSoldOut: boolean
  /** Wholesale goods are ordered row by row. */
  knowsWholesale: boolean
}

interface Kind extends Levels, ClassifyCardKind {
  tree: string
  empty: string
}

/** The three pages that show a category tree beside the goods of the chosen category. */
export const kinds = {
  classify: {
    tree: 'ApiShop/classify',
    hasTabs: false,
    hasStrip: true,
    empty: '暂无相关商品',
    notes: ['unit', 'fee', 'text'],
    hasOwnPrices: true,
    hasMorePrices: true,
    marksSoldOut: true,
    knowsWholesale: true,
  },
  classify2: {
    tree: 'ApiShop/classify2',
    hasTabs: true,
    hasStrip: true,
    empty: '没有查找到相关商品',
    notes: ['fee', 'text'],
    hasOwnPrices: false,
    hasMorePrices: true,
    marksSoldOut: false,
    knowsWholesale: false,
  },
  categorypage: {
    tree: 'ApiShop/getCategoryByPage',
    hasTabs: true,
    hasStrip: false,
    empty: '暂无相关商品',
    notes: ['unit'],
    hasOwnPrices: true,
    hasMorePrices: false,
    marksSoldOut: true,
    knowsWholesale: true,
  },
} satisfies Record<string, Kind>

export type KindName = keyof typeof kinds
