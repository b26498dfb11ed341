import { computed, ref } from 'vue'
import { same, toList } from '@/app/values'
import type { ProductDetail, SpecRecord } from '@/records/product'

/** The choice of one item in every dimension of a product, and the spec that it makes: at first that of `ggid`. */
export function useSpecs({ product, guigedata, guigelist }: ProductDetail, ggid?: number | string) {
  const dimensions = toList(guigedata)
  /** A product without specifications is its own only one; a combination that is missing can't be had. */
  const { sell_price, stock } = product
  const unlisted: SpecRecord = { id: '', name: '', sell_price, stock: dimensions.length ? 0 : stock }

  const first = Object.entries(guigelist ?? {})
    .find(([, spec]) => spec && same(spec.id, ggid))?.[0]
    .split(',')
  /** The place of the chosen item in every dimension. */
  const ggselected = ref(
    dimensions.map(({ items }, dimension) =>
      Math.max(
        0,
        toList(items).findIndex(({ k }, place) => same(k ?? place, first?.[dimension])),
      ),
    ),
  )
  const ks = computed(() => keyOf(ggselected.value))
  const nowguige = computed<SpecRecord>(() => guigelist?.[ks.value] ?? unlisted)

  /** The key of the choice with another item in this dimension, and perhaps in a second one. */
  function ksWith(dimension: number, item: number, second?: number, other = 0): string {
    return keyOf(
      ggselected.value.map((chosen, place) =>
        place === dimension ? item : place === second ? other : chosen,
      ),
    )
  }

  /** Items keep their keys when one before them is taken out. */
  function keyOf(chosen: number[]): string {
    return chosen.map((place, dimension) => toList(dimensions[dimension].items)[place]?.k ?? place).join()
  }

  function ggchange(dimension: number, item: number) {
    ggselected.value[dimension] = item
  }
  return { dimensions, ggselected, ks, nowguige, ksWith, ggchange }
}
