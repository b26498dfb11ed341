import { cents, fromCents, isOn, isRefused, isSet, same, toList, toNumber } from '@/app'
import type { ApiAnswer } from '@/app/request'
import type { CartGroup, CartLineRecord } from '@/records/cart'

/**
 * Whose cart it is: the shop's, that of the points shop, the list of what is ordered later, or the list beside the
 * shop's, which is never paid from here.
 */
export type CartName = 'shop' | 'scoreshop' | 'purchaseorder' | 'beside'

/** How the server knows a cart: by its selling line, and the list beside it by a type of its own. */
export const lineOf = (cart: CartName) => (cart === 'beside' ? 'shop' : cart)
export const typeOf = (cart: CartName) => (cart === 'beside' ? 2 : '')

/** A cart that is empty may come as a refusal without words. */
export const isCart = (answer: ApiAnswer) => !isRefused(answer) || !answer.msg

/** The groups of an answer with their lines as they stand now; what isn't sold any more is kept apart. */
export function groupsOf(list: CartGroup[], lines: CartLineRecord[]): CartGroup[] {
  const isSold = ({ product, guige }: CartLineRecord) => !!product && !!guige
  return list
    .map((group) => {
      const ids = toList(group.prolist).map(({ id }) => String(id))
      const own = lines.filter(({ id }) => ids.includes(String(id)))
      return { ...group, prolist: own.filter(isSold), gone: own.filter((line) => !isSold(line)) }
    })
    .filter(({ prolist, gone }) => prolist.length || gone.length)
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

/** What one piece costs; the seller of some goods is asked for it. */
export const priceOf = ({ product, guige }: CartLineRecord) =>
  isOn(product.price_type) && same(guige.sell_price, 0) ? '询价' : guige.sell_price

/** Prices of specifications alone; what else an order costs the checkout knows. */
export function totalsOf(lines: CartLineRecord[], usdrate: unknown = 0) {
  let price = 0
  let fee = 0
  for (const { num, guige, product } of lines) {
    price += cents(guige.sell_price) * num
    if (isOn(product.service_fee_switch)) fee += cents(guige.service_fee) * num
  }
  const rate = toNumber(usdrate)
  const isAsked = !price && lines.some((line) => priceOf(line) === '询价')
  return {
    price: isAsked ? '询价' : fromCents(price),
    fee: fromCents(fee),
    dollars: rate ? fromCents(price / rate) : '',
  }
}

/** Lines as the checkout takes them. */
export function prodataOf(lines: CartLineRecord[]): string {
  return lines
    .map(({ product, guige, num, glassrecord }) =>
      [product.id, guige.id, num, ...(glassrecord && isSet(glassrecord.id) ? [glassrecord.id] : [])].join(),
    )
    .join('-')
}

/** "province,city,district" as deep as the member's place is known: 2 parts unless said. */
export function areaTo(area: string, depth: unknown = 2): string {
  const parts = area.split(',')
  const wanted = toNumber(depth)
  return [1, 2, 3].includes(wanted) && parts.length >= wanted ? parts.slice(0, wanted).join() : ''
}
