import { isOn, same, toNumber } from '@/app'
import { isUnshipped } from '@/components/goods/selling-lines/buying'
import type { DishRecord } from '@/records/dish'

/** There are portions left, today too. */
export function isServed({ stock, stock_daily, sales_daily }: DishRecord): boolean {
  return toNumber(stock ?? Infinity) > 0 && toNumber(stock_daily ?? Infinity) > toNumber(sales_daily)
}

type Kind = Pick<DishRecord, 'product_type'>

export const isByWeight = ({ product_type }: Kind) => same(product_type, 1)

/** Its dishes are chosen on a page of their own, where it is served at the table. */
export const isMeal = ({ product_type }: Kind) => same(product_type, 2)

/** How a dish is ordered on its page: into the cart, or at once where it never waits there. */
export function wayToOrder(dish: DishRecord): 'add' | 'buy' | 'gone' | undefined {
  if (!isServed(dish)) return 'gone'
  if (isOn(dish.duli_buy)) return 'buy'
  return isUnshipped(dish) ? undefined : 'add'
}
