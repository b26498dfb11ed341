import { cents, filled, fromCents, isAmount, isOn, same } from '@/app'
import type { Loose } from '@/records/loose'

/** One of the goods in a package, which the member may leave out unless it is compulsory. */
export interface ChoiceItem {
  /** The product as the shop sells it. */
  id: Loose
  pic: string
  name: string
  sell_price: Loose
  /** 1: compulsory. */
  isbx?: Loose
  checked?: Loose | boolean
}

/** Takes it or leaves it out. */
export const tick = (items: ChoiceItem[], item: ChoiceItem) =>
  items.map((one) => (one === item ? { ...one, checked: !isOn(one.checked) } : one))

/** Takes all or leaves them out; what is compulsory stays as it is. */
export const tickAll = (items: ChoiceItem[], checked: boolean) =>
  items.map((item) => (isOn(item.isbx) ? item : { ...item, checked }))

/** As the server lists them now, with the ticks of `before`. */
export const withTicks = (items: ChoiceItem[], before: ChoiceItem[]): ChoiceItem[] =>
  items.map((item) => ({
    ...item,
    checked: before.find(({ id }) => same(id, item.id))?.checked ?? item.checked,
  }))

/** Whether nothing is left out that could be. */
export const isAll = (items: ChoiceItem[]) => items.every(({ isbx, checked }) => isOn(isbx) || isOn(checked))

/** What is taken: the ids in the order of the list, and what they cost together, where that is known. */
export function takenOf(items: ChoiceItem[]): { ids: Loose[]; total: string } {
  const taken = items.filter(({ checked }) => isOn(checked))
  const sum = taken.reduce((sum, { sell_price }) => sum + cents(sell_price), 0)
  const isKnown = taken.every(({ sell_price }) => filled`${sell_price}` && isAmount(sell_price))
  return { ids: taken.map(({ id }) => id), total: isKnown ? fromCents(sum) : '' }
}
