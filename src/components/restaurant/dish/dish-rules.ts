import { same, toNumber } from '@/app/values'
import type { DishRecord } from '@/records/dish'

/** There are portions left, today too. */
export function isServed({ stock, stock_daily, sales_daily }: DishRecord): boolean {
  return toNumber(stock ?? Infinity) > 0 && toNumber(stock_daily ?? Infinity) > toNumber(sales_daily)
}

export const isByWeight = ({ product_type }: { product_type?: number | string }) => same(product_type, 1)

/** Its dishes are chosen on a page of their own, where it is served at the table. */
export const isMeal = ({ product_type }: DishRecord) => same(product_type, 2)
