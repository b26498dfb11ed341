import { cents, fromCents } from '@/app/money'
import { isOn, isSet, same, toList, toNumber } from '@/app/values'
import type { CartGroup, CartLineRecord } from '@/records/cart'

/**
 * Whose cart it is: the shop's, that of the points shop, the list of what is ordered later, or the list beside the
 * shop's, which is never paid from here.
 */
export type CartName = 'shop' | 'scoreshop' | 'purchaseorder' | 'beside'

/** How the server knows a cart: by its selling line, and the list beside it by a type of its own. */
export const lineOf = (cart: CartName) => (cart === 'beside' ? 'shop' : cart)
export const typeOf = (cart: CartName) => (cart === 'beside' ? 2 : '')

/**
 * The groups of an answer; their quantities may have come as texts, and their goods may be gone. The ticks of the
 * groups from before the load stay as the member has set them.
 */
export function groupsOf(list: CartGroup[] | '' | undefined, before: CartGroup[] = []): CartGroup[] {
  const isSold = ({ product, guige }: CartLineRecord) => !!product && !!guige
  const known = before.flatMap(({ prolist }) => prolist)
  return toList(list).map((group) => {
    const lines = toList(group.prolist)
    const prolist = lines.filter(isSold).map((line) => {
      const ticked = known.find(({ id }) => same(id, line.id))?.ticked
      return { ...line, num: toNumber(line.num), ticked, checked: ticked ?? line.checked }
    })
    return { ...group, prolist, checked: areTicked(prolist), gone: lines.filter((line) => !isSold(line)) }
  })
}

export const areTicked = (ticks: Pick<CartLineRecord, 'checked'>[]) =>
  ticks.every(({ checked }) => isOn(checked))

/**
 * Why a line can't have this quantity. A step up ends at the stock and a step down at the minimums, so that a
 * line outside of them can be led back; a quantity that is typed must keep to all of them.
 */
export function faultOf(
  line: CartLineRecord,
  num: number,
  cart: CartName,
  isTyped = false,
): string | undefined {
  const { product, guige, buymax } = line
  const isUp = isTyped || num > line.num
  const isDown = isTyped || num < line.num
  if (num < 1) return '最小数量为1'
  if (cart === 'purchaseorder') return undefined
  if (cart === 'beside')
    return isUp && toNumber(buymax) && num > toNumber(buymax) ? `每人限购${buymax}` : undefined
  if (isDown && num < toNumber(guige.limit_start)) return `该商品规格${guige.limit_start}件起售`
  if (isDown && num < toNumber(product.limit_start)) return `该商品${product.limit_start}件起售`
  return isUp && guige.stock != null && num > toNumber(guige.stock) ? '库存不足' : undefined
}

export const tickedLines = (groups: CartGroup[]) =>
  groups.flatMap(({ prolist }) => prolist.filter(({ checked }) => isOn(checked)))

/** Prices of specifications alone; what else an order costs the checkout knows. */
export function totalsOf(groups: CartGroup[], usdrate: unknown = 0) {
  let count = 0
  let price = 0
  let fee = 0
  for (const { num, guige, product } of tickedLines(groups)) {
    count += num
    price += cents(guige.sell_price) * num
    if (isOn(product.service_fee_switch)) fee += cents(guige.service_fee) * num
  }
  const rate = toNumber(usdrate)
  return { count, price: fromCents(price), fee: fromCents(fee), dollars: rate ? fromCents(price / rate) : '' }
}

/** The ticked lines as the checkout takes them. */
export function prodataOf(groups: CartGroup[]): string {
  return tickedLines(groups)
    .map(({ product, guige, num, glassrecord }) =>
      [product.id, guige.id, num, ...(glassrecord && isSet(glassrecord.id) ? [glassrecord.id] : [])].join(),
    )
    .join('-')
}

export function tickGroup(group: CartGroup, checked: boolean) {
  group.checked = checked
  for (const line of group.prolist) line.checked = line.ticked = checked
}

export function tickLine(group: CartGroup, line: CartLineRecord) {
  line.checked = line.ticked = !isOn(line.checked)
  group.checked = areTicked(group.prolist)
}

/** "province,city,district" as deep as the member's place is known: 2 parts unless said. */
export function areaTo(area: string, depth: unknown = 2): string {
  const parts = area.split(',')
  const wanted = toNumber(depth)
  return [1, 2, 3].includes(wanted) && parts.length >= wanted ? parts.slice(0, wanted).join() : ''
}
