import { cents, isOn, toNumber } from '@/app'
import type { Loose } from '@/records/loose'
import type { ProductRecord } from '@/records/product'

export function hasPrice({ price_type, sell_price }: ProductRecord): boolean {
  return !isOn(price_type) || toNumber(sell_price) > 0
}

/** The customer asks for the price. */
export function isOnInquiry(row: ProductRecord): boolean {
  return !!row.xunjia_text && !hasPrice(row)
}

/** Only the text "0" and unknown values hide the price; the number 0 is a switch that was never set. */
export function showsSellPrice({ show_sellprice = '' }: ProductRecord): boolean {
  return show_sellprice === '' || Object.is(show_sellprice, 0) || isOn(show_sellprice)
}

interface Prices {
  market_price?: Loose
  sell_price?: Loose
}

export function isReduced({ market_price, sell_price }: Prices): boolean {
  // Words may stand in place of the price.
  return Number.isFinite(Number(sell_price)) && cents(market_price) > cents(sell_price)
}

export function hasCost({ show_cost, price_type }: ProductRecord): boolean {
  return isOn(show_cost) && !isOn(price_type)
}

export function fitsCart({ price_type, hide_cart }: ProductRecord): boolean {
  return !toNumber(price_type) && !isOn(hide_cart)
}

/** What was sold, once something was. */
export function soldText({ sales }: ProductRecord): string {
  return toNumber(sales) > 0 ? `已售${sales}件` : ''
}

/** How many there are, where that is known. */
export function stockText({ stock }: ProductRecord, word = '库存'): string {
  return stock === undefined || stock === '' ? '' : `${word}${stock}`
}

/** What may follow a price. */
const notes = {
  text: ({ price_show, price_show_text }: ProductRecord) =>
    toNumber(price_show) && price_show_text ? price_show_text : '',
  unit: ({ product_unit }: ProductRecord) => (product_unit ? `/${product_unit}` : ''),
  fee: ({ service_fee_switch, service_fee }: ProductRecord, feeWord: string) =>
    toNumber(service_fee_switch) && toNumber(service_fee) > 0 ? `+${service_fee}${feeWord}` : '',
  weight: ({ product_type, unit_price }: ProductRecord) =>
    toNumber(product_type) === 2 && toNumber(unit_price) > 0 ? `(约${unit_price}元/斤)` : '',
}

export type PriceNote = keyof typeof notes

export function noteText(row: ProductRecord, note: PriceNote, feeWord: string): string {
  return notes[note](row, feeWord)
}

/** Goods of a vending machine are sold from their lane. */
export function productLink(row: ProductRecord, id: unknown): string {
  const link = `/pages/shop/product?id=${id}`
  if (!toNumber(row.device_id)) return link
  return `${link}&dgprodata=${id},${row.ggid},${row.stock}&devicedata=${row.device_no},${row.goods_lane}`
}

interface MemberPrices {
  price?: ProductRecord['sell_price']
  /** What members pay, beside the price that stands for everybody. */
  badge?: ProductRecord['sell_price']
}

/**
 * The price for everybody and the members' one. Who is no member sees the members' price in the badge, a
 * member the own one. A badge that is `always` there for members doesn't wait for a reduction.
 */
export function memberPrices(row: ProductRecord, always: boolean): MemberPrices {
  const { is_vip, lvprice, price_show_type, sell_price, sell_price_origin } = row
  const reduced = isOn(lvprice)
  if (isOn(is_vip))
    return { price: sell_price_origin, badge: always || reduced ? sell_price || 0 : undefined }
  if (String(is_vip) !== '0') return {}
  const isOffered = reduced && toNumber(price_show_type) === 2
  return { price: sell_price, badge: isOffered ? sell_price_origin : undefined }
}

export function hasMemberPrices({ price_show_type }: ProductRecord): boolean {
  return toNumber(price_show_type) > 0
}
