import { refuse, type Fields } from '../ask'
import { opensPrices } from './checkout-extras'
import { codePriceOf, hasCode } from './discount-codes'
import type { Good } from '../goods/goods'
import { goodWith, productRow } from '../goods/product'
import { specsOf, specWith, type Spec } from '../goods/specs'

/** One line of an order to be. */
export interface BasketLine {
  good: Good
  spec: Spec
  num: number
  /** What one piece costs, in cents. */
  price: number
  glass_record_id: number
}

/** What is bought from one merchant. */
export interface Basket {
  bid: number
  lines: BasketLine[]
  /** What is paid for them now, in cents. */
  sum: number
  /** What a deposit leaves open. */
  rest?: number
  /** Paid with points: `sum` is what they are worth. */
  areGifts?: boolean
  /** It comes in several deliveries, on days of their own. */
  planned?: boolean
}

/** What changes prices: a code, or what has been agreed on for single lines. */
interface Terms {
  code?: unknown
  agreed?: Fields[]
}

/** Reads product id, spec id, quantity and prescription joined by ",", the lines by "-". */
export function basketsOf(prodata: unknown, terms: Terms = {}): Basket[] {
  const lines = String(prodata ?? '')
    .split('-')
    .map(readLine)
  for (const line of lines) checkQuantity(line, lines)
  const bids = [...new Set(lines.map(({ good }) => good.bid))].sort((a, b) => a - b)
  return bids.map((bid) => {
    const own = lines
      .filter(({ good }) => good.bid === bid)
      .map((line, place) => ({ ...line, price: termsPrice(line, terms, place) ?? priceOf(line, lines) }))
    const rest = own.reduce((sum, { good, num }) => sum + restOf(good) * num, 0)
    if (rest && own.length > 1) refuse('预定商品需要单独下单')
    return { bid, lines: own, sum: own.reduce((sum, { price, num }) => sum + price * num, -rest), rest }
  })
}

const restOf = (good: Good) => Number(productRow(good).balance_price ?? 0) * 100

type Read = Omit<BasketLine, 'price'>

function readLine(line: string): Read {
  const [proid, ggid, num = 1, glass_record_id = 0] = line.split(',').map(Number)
  const good = goodWith(proid) ?? refuse('商品不存在或已下架')
  // Links may leave the spec open.
  const spec = ggid ? specWith(ggid) : specsOf(good)[0]
  if (spec?.good !== good) return refuse('商品规格不存在')
  if (!Number.isInteger(num) || num < 1) refuse('商品数量不正确')
  return { good, spec, num, glass_record_id }
}

function checkQuantity({ good, spec, num }: Read, lines: Read[]) {
  const { limit_start, perlimitdan, jieti_discount_type, price_type }: Fields = productRow(good)
  const pieces = lines.filter((line) => line.good === good).reduce((sum, line) => sum + line.num, 0)
  if (price_type === 1) refuse('该商品需要先联系商家')
  const wanted = lines.filter((line) => line.spec === spec).reduce((sum, line) => sum + line.num, 0)
  if (wanted > spec.stock) refuse(`“${good.name.slice(0, 10)}”库存不足`)
  if (num < spec.limit_start) refuse(`该规格${spec.limit_start}件起售`)
  if ((jieti_discount_type === 1 ? num : pieces) < limit_start) refuse(`该商品${limit_start}件起售`)
  if (perlimitdan && pieces > perlimitdan) refuse(`每单限购${perlimitdan}件`)
}

function termsPrice({ good, spec }: Read, { code, agreed }: Terms, place: number): number | undefined {
  if (hasCode(code) && codePriceOf(good, code)) return codePriceOf(good, code) * 100
  const price = Number(agreed?.[place]?.guige?.sell_price)
  return opensPrices(good) && price > spec.price ? Math.round(price * 100) : undefined
}

/** Wholesale goods are cheaper by the number of pieces, of the spec or of all together. */
function priceOf({ good, spec, num }: Read, lines: Read[]): number {
  const { jieti_discount_data = '[]', jieti_discount_type } = productRow(good)
  const all = lines.filter((line) => line.good === good).reduce((sum, line) => sum + line.num, 0)
  const pieces = jieti_discount_type === 1 ? num : all
  const tier = (JSON.parse(jieti_discount_data) as Fields[]).findLast(({ start_num }) => start_num <= pieces)
  return Math.round(spec.price * (tier?.ratio ?? 100))
}
