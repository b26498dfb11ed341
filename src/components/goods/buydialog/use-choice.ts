/*
 * Joins the choice of a specification with a quantity and the limits that the selling line sets.
 * Limits, stock and the sold-out state are computed from `nowguige` and follow each change of it,
 * while the quantity is a ref of its own that keeps its value.
 */
import { computed, ref, watch } from 'vue'
import { toNumber } from '@/app/values'
import { rulesOf, type DialogLine } from '@/components/goods/selling-lines/buying'
import type { CartAddRecord, ProductDetail } from '@/records/product'
import { useSpecs } from './use-specs'

/** What was chosen before. */
export type ChosenSpec = Pick<CartAddRecord, 'ggid'> & Partial<Pick<CartAddRecord, 'num'>>

/** The choice of one specification and its quantity, within the limits of the selling line. */
export function useChoice(detail: ProductDetail, line: DialogLine, chosen?: ChosenSpec) {
  const { product } = detail
  const rules = rulesOf(line)
  const specs = useSpecs(rules.plain ? { product } : detail, chosen?.ggid)
  const { nowguige } = specs
  const limits = computed(() => rules.limits(product, nowguige.value))
  const stock = computed(() => rules.stock?.(product, nowguige.value) ?? Infinity)
  const soldout = computed(() => stock.value <= 0)
  // An earlier quantity goes first, then the line's own start, then the least one. This is read
  // once, at setup.
  const gwcnum = ref(chosen?.num ?? rules.start?.(product, nowguige.value) ?? limits.value.least.num)
  if (rules.specMinimum) {
    // It only raises: at a minimum of 3, a quantity of 2 becomes 3 and 5 stays.
    watch(nowguige, ({ limit_start }) => (gwcnum.value = Math.max(gwcnum.value, toNumber(limit_start))))
  }

  const record = (): CartAddRecord => ({
    proid: product.id,
    ggid: nowguige.value.id,
    num: gwcnum.value,
    ggname: nowguige.value.name,
    ggprice: nowguige.value.sell_price,
  })
  return { ...specs, rules, limits, stock, soldout, gwcnum, record }
}
