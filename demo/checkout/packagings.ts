import type { Fields } from '../ask'
import type { Basket } from './baskets'

/** Goods that can be packed in several ways, by id. */
const packagings: Record<number, Fields[]> = {
  24: [
    { id: 1, name: '环保纸盒', weight_price: 0 },
    { id: 2, name: '节日礼盒', weight_price: 12 },
  ],
}

export function packagingsOf(proid: number): Fields {
  return packagings[proid] ? { weighttype: 1, weightkey: 0, weightlist: packagings[proid] } : {}
}

/** Cents. What is chosen comes by the place of the line. */
export function packagingPrice({ lines }: Basket, chosen: Fields = {}): number {
  return lines.reduce((sum, { good }, place) => {
    const packaging = packagings[good.id]?.find(({ id }) => id === Number(chosen[place]))
    return sum + Math.round((packaging?.weight_price ?? 0) * 100)
  }, 0)
}
