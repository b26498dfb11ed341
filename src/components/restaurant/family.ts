import { thisPage } from '@/app'
import { lines, type LineName } from '@/components/goods/selling-lines/lines'

/**
 * A restaurant sells at its tables and home to the customer. Both have the same pages, one component each; which of
 * the two a page belongs to is told by its path.
 */
export interface Family {
  line: Extract<LineName, 'restaurant_shop' | 'restaurant_takeaway'>
  /** "ApiRestaurantShop", for the endpoints that only restaurants have. */
  module: string
  /** "/restaurant/shop", for the pages that only restaurants have. */
  folder: string
  /** Dishes are ordered to a table. */
  atTable: boolean
}

export function familyOf(path: string): Family {
  const atTable = !path.startsWith('restaurant/takeaway/')
  const line = atTable ? 'restaurant_shop' : 'restaurant_takeaway'
  const { module, folder } = lines[line]
  return { line, module, folder, atTable }
}

/** That of the page which asks, for its `setup`. */
export const useFamily = () => familyOf(thisPage().path)

/** The way to one of its pages; what isn't known stays out of the link. */
export function restaurantLink(
  { folder }: Family,
  page: string,
  query: Record<string, number | string | undefined>,
): string {
  const pairs = Object.entries(query).filter(([, value]) => value !== undefined && value !== '')
  return `${folder}/${page}?${pairs.map((pair) => pair.join('=')).join('&')}`
}
