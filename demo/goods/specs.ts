import { goods, onlyGifts, type Good } from './goods'
import type { Fields } from '../ask'

/** One specification that a good is sold in. */
export interface Spec {
  id: number
  good: Good
  /** The chosen item of every dimension: "0,0"; "" for a good without any. */
  ks: string
  name: string
  price: number
  market: number
  stock: number
  limit_start: number
}

/** How much dearer each further item of a dimension is. */
const steps: Record<string, number> = {
  尺寸: 0.3,
  容量: 0.25,
  净含量: 0.9,
  规格: 0.85,
  套餐: 0.12,
  等级: 0.35,
}

/** Specifications with a minimum of their own. */
const minimums: Record<number, number> = { 1402: 3 }

const specs = goods.flatMap(specsOfGood)

export function specsOf(good: Good): Spec[] {
  return specs.filter((spec) => spec.good === good)
}

export function addGift(good: Good) {
  onlyGifts.push(good)
  specs.push(...specsOfGood(good))
}

export function specWith(ggid: unknown): Spec | undefined {
  return specs.find(({ id }) => id === Number(ggid))
}

function specsOfGood(good: Good): Spec[] {
  const dimensions = Object.entries(good.specs ?? {})
  const choices = dimensions.reduce<number[][]>(
    (chosen, [, items]) => chosen.flatMap((places) => items.map((_, place) => [...places, place])),
    [[]],
  )
  return choices.map((places, index) => {
    const id = good.id * 100 + index + 1
    const factor = places.reduce((all, place, at) => all * (1 + place * (steps[dimensions[at][0]] ?? 0)), 1)
    // The last of many is nearly always gone.
    const isGone = choices.length > 5 && index === choices.length - 1
    return {
      id,
      good,
      ks: places.join(),
      name: places.map((place, at) => dimensions[at][1][place]).join(' '),
      price: Math.round(good.price * factor * 10) / 10,
      market: Math.round(good.market * factor),
      stock: isGone ? 0 : Math.floor(good.stock / choices.length),
      limit_start: minimums[id] ?? 0,
    }
  })
}

/** What there is to choose from in one dimension, as the purchase dialog gets it. */
export const oneDimension = (title: string, specs: Fields[]) => ({
  guigedata: [{ k: 0, title, items: specs.map(({ name }, k) => ({ k, title: name as string })) }],
  guigelist: Object.fromEntries(specs.map((spec, k) => [String(k), spec])),
})
