import { cents, fromCents } from '@/app/money'
import { isOn, toNumber } from '@/app/values'
import type { CartGroup, CartLineRecord } from '@/records/cart'

/** 2 is the list beside the shop's: it is never paid from here. */
export type CartList = '' | 2

/** Why a line can't have this quantity. On the way up the stock ends it, on the way down the minimums do. */
export function faultOf(line: CartLineRecord, num: number, list: CartList): string | undefined {
  const { product, guige, buymax } = line
  if (num < 1) return '最小数量为1'
  if (list)
    return num > line.num && toNumber(buymax) && num > toNumber(buymax) ? `每人限购${buymax}` : undefined
  if (num > line.num) return guige.stock !== undefined && num > toNumber(guige.stock) ? '库存不足' : undefined
  if (num < toNumber(guige.limit_start)) return `该商品规格${guige.limit_start}件起售`
  if (num < toNumber(product.limit_start)) return `该商品${product.limit_start}件起售`
  return undefined
}

const tickedLines = (groups: CartGroup[]) =>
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
      [product.id, guige.id, num, ...(glassrecord ? [glassrecord.id] : [])].join(),
    )
    .join('-')
}

export function tickGroup(group: CartGroup, checked: boolean) {
  group.checked = checked
  for (const line of group.prolist) line.checked = checked
}

export function tickLine(group: CartGroup, line: CartLineRecord) {
  line.checked = !isOn(line.checked)
  group.checked = group.prolist.every(({ checked }) => isOn(checked))
}

/** "province,city,district" as deep as the member's place is known: 2 parts unless said. */
export function areaTo(area: string, depth: unknown = 2): string {
  const parts = area.split(',')
  const wanted = toNumber(depth)
  return [1, 2, 3].includes(wanted) && parts.length >= wanted ? parts.slice(0, wanted).join() : ''
}
