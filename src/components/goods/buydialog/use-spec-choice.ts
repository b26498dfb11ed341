/*
 * Keeps specification, quantity and limits of one product together for a purchase dialog.
 * `useSpecs` settles which specification is current, the rules of the line turn it into limits and
 * stock, and `record` reads the choice as it stands when called.
 */
import { computed, ref, watch } from 'vue'
import { toNumber } from '@/app'
import { settled } from '@/components/goods/quantity-field/quantity'
import { rulesOf, type DialogLine } from '@/components/goods/selling-lines/buying'
import type { CartAddRecord, ProductDetail, SpecRecord } from '@/records/product'
import { useSpecs } from './use-specs'

/** What was chosen before. */
export type ChosenSpec = Pick<CartAddRecord, 'ggid'> & Partial<Pick<CartAddRecord, 'num'>>

/** The choice of one specification and its quantity, within the limits of the selling line. */
export function useSpecChoice(detail: ProductDetail, line: DialogLine, chosen?: ChosenSpec) {
  const { product } = detail
  const rules = rulesOf(line)
  // A line without a stock rule counts as endless, so nothing of it is ever sold out.
  const stockOf = (spec: SpecRecord) => rules.stock?.(product, spec) ?? Infinity
  // The test for sold-out goods lets the first choice move on to a specification that can be had,
  // unless it is the one asked for by `ggid`.
  const specs = useSpecs(rules.plain ? { product } : detail, chosen?.ggid, (spec) => stockOf(spec) <= 0)
  const { nowguige } = specs
  const limits = computed(() => rules.limits(product, nowguige.value))
  const stock = computed(() => stockOf(nowguige.value))
  const soldout = computed(() => stock.value <= 0)
  const before = chosen?.num && settled(chosen.num, limits.value).num
  // With `||` an earlier quantity of 0 counts as none, and the line's start or least quantity
  // takes over.
  const gwcnum = ref(before || (rules.start?.(product, nowguige.value) ?? limits.value.least.num))
  if (rules.specMinimum) {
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
