import { computed, ref, watch } from 'vue'
import { toNumber } from '@/app/values'
import type { CartAddRecord, ProductDetail } from '@/records/product'
import { lineOf } from './selling-lines'
import { useSpecs } from './use-specs'

/** The choice of one specification and its quantity, within the limits of the selling line. */
export function useChoice(detail: ProductDetail, controller: string) {
  const { product } = detail
  const line = lineOf(controller)
  const specs = useSpecs(detail)
  const { nowguige } = specs
  const limits = computed(() => line.limits(product, nowguige.value))
  const gwcnum = ref(line.start?.(product, nowguige.value) ?? limits.value.least.num)
  watch(nowguige, ({ limit_start }) => (gwcnum.value = Math.max(gwcnum.value, toNumber(limit_start))))

  const record = (): CartAddRecord => ({
    proid: product.id,
    ggid: nowguige.value.id,
    num: gwcnum.value,
    ggname: nowguige.value.name,
    ggprice: nowguige.value.sell_price,
  })
  return { ...specs, line, limits, gwcnum, record }
}
