import { isOn, priced, toList, toNumber } from '@/app'
import { parseJSON } from '@/app/checks'
import { leastOf } from '@/components/goods/selling-lines/buying'
import type { ProductRecord, SpecRecord } from '@/records/product'

/** From `start_num` pieces on, `ratio` percent of the price. */
interface Tier {
  start_num: number | string
  end_num?: number | string
  ratio: number | string
}

/** One specification of a wholesale order. */
interface BatchLine {
  spec: SpecRecord
  num: number
}

export function tiersOf({ jieti_discount_data }: ProductRecord): Tier[] {
  return toList(parseJSON<Tier[]>(jieti_discount_data))
}

/** Every specification must reach minimum and tiers by itself; else their total does. */
export function countsBySpec({ jieti_discount_type }: ProductRecord): boolean {
  return isOn(jieti_discount_type)
}

export function piecesOf(lines: BatchLine[]): number {
  return lines.reduce((sum, { num }) => sum + num, 0)
}

/** For the screen; the platform prices the order. */
export function amountOf(product: ProductRecord, lines: BatchLine[]): number {
  const tiers = tiersOf(product)
  const total = piecesOf(lines)
  return lines.reduce((sum, { spec, num }) => {
    const counted = countsBySpec(product) ? num : total
    const reached = tiers.findLast(({ start_num }) => toNumber(start_num) <= counted)
    return sum + num * priceAt(spec, reached)
  }, 0)
}

export function priceAt({ sell_price }: SpecRecord, tier?: Tier): number {
  return (toNumber(sell_price) * (tier ? toNumber(tier.ratio) : 100)) / 100
}

/** Why these lines can't be ordered. The minimum of a specification counts where there are some of it. */
export function refusalOfBatch(product: ProductRecord, lines: BatchLine[]) {
  if (!lines.length) return '数量不能为0'
  if (!countsBySpec(product)) {
    const total = piecesOf(lines)
    return lines.map(({ spec }) => leastOf(product, spec)).find(({ num }) => total < num)?.told
  }
  const least = toNumber(product.limit_start) || 1
  return lines.some(({ num }) => num < least) ? `该商品每种规格${least}件起售` : undefined
}

/** The small print of a row. */
export function factsOf(spec: SpecRecord): string {
  const { sell_price, prounit, prounits, stock } = spec
  const price = priced(sell_price) + (prounit ? `/${prounit}` : '')
  return [price, prounits, `库存${toNumber(stock)}`].filter(Boolean).join(' ')
}
