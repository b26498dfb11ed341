import { cents, toNumber, yuan } from '@/app'
import type { Limits } from '@/components/goods/quantity-field/quantity'
import { mostOf } from '@/components/goods/selling-lines/buying'
import type { CountedAddOn, TickedAddOn } from '@/records/dish'

export type Counted = CountedAddOn & { num: number }

/** "加蛋 ￥2.00", or the name alone of what is free. */
export function nameOf({ jltitle, price }: TickedAddOn): string {
  return toNumber(price) ? `${jltitle} ￥${yuan(price)}` : jltitle
}

export function unitsOf(counted: Counted[]): number {
  return counted.reduce((sum, { num }) => sum + num, 0)
}

/** An add-on ends at its own limit or where the dish has enough of all together. */
export function limitsOf(addOn: Counted, counted: Counted[], total: unknown): Limits {
  const own = mostOf(addOn.limit_num, (num) => `限购${num}份`)
  const all = mostOf(total, (num) => `最多加${num}份`)
  const room = all && { ...all, num: all.num - unitsOf(counted) + addOn.num }
  const most = room && room.num <= (own?.num ?? Infinity) ? room : own
  return { least: { num: 0 }, most, optional: true }
}

/** In yuan, for one dish. */
export function priceOf(ticked: TickedAddOn[], counted: Counted[] = []): number {
  const some = ticked.map(({ price }) => cents(price))
  const many = counted.map(({ price, num }) => cents(toNumber(price) * num))
  return [...some, ...many].reduce((sum, price) => sum + price, 0) / 100
}

/** Empty, or a comma before each: the platform puts them after the spec's name. */
export function titlesOf(ticked: TickedAddOn[], counted: Counted[] = []): string {
  const many = counted.filter(({ num }) => num > 0).map(({ title, num }) => `,${title}×${num}`)
  return [...ticked.map(({ jltitle }) => `,${jltitle}`), ...many].join('')
}
