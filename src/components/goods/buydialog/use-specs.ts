import { computed, ref } from 'vue'
import { same, toList } from '@/app'
import type { ProductDetail, SpecRecord } from '@/records/product'

/**
 * The choice of one item in every dimension of a product, and the spec that it makes: at first that of `ggid`, else the
 * first that isn't sold out.
 */
export function useSpecs(
  { product, guigedata, guigelist }: ProductDetail,
  ggid?: number | string,
  isSoldOut: (spec: SpecRecord) => boolean = () => false,
) {
  const dimensions = toList(guigedata)
  /** A product without specifications is its own only one; a combination that is missing can't be had. */
  const { sell_price, stock } = product
  const unlisted: SpecRecord = { id: '', name: '', sell_price, stock: dimensions.length ? 0 : stock }

  /** The place of an item in every dimension. */
  function placesOf(isMeant: (spec: SpecRecord) => boolean) {
    const ks = Object.entries(guigelist ?? {})
      .find(([, spec]) => spec && isMeant(spec))?.[0]
      .split(',')
    return dimensions.map(({ items }, dimension) =>
      Math.max(
        0,
        toList(items).findIndex(({ k }, place) => same(k ?? place, ks?.[dimension])),
      ),
    )
  }
  const ggselected = ref(placesOf(({ id }) => same(id, ggid)))
  const ks = computed(() => keyOf(ggselected.value))
  const nowguige = computed<SpecRecord>(() => guigelist?.[ks.value] ?? unlisted)
  if (!same(nowguige.value.id, ggid) && isSoldOut(nowguige.value))
    ggselected.value = placesOf((spec) => !isSoldOut(spec))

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
