/*
 * Adds to a merchant up to four of its goods that are in stock, the most sold first.
 */
import type { MerchantRecord } from '@/records/merchant'
import { goods } from '../goods/goods'
import { productRow } from '../goods/product'
import { merchants, type Merchant } from './merchants'

/** A merchant as lists show it, with its best sellers. */
export function merchantRow(merchant: Merchant): MerchantRecord {
  // `filter` makes a new array, so sorting it leaves `goods` in order.
  const prolist = goods
    .filter(({ bid, stock }) => bid === merchant.id && stock > 0)
    .sort((a, b) => b.sales - a.sales)
    .slice(0, 4)
  return {
    ...merchant,
    prolist: prolist.map(productRow),
  }
}

/**
 * A function, so that each call reads the current stock and sales.
 */
export const merchantRows = () => merchants.map(merchantRow)
