import { filled, isOn, isSet, same, toList, toNumber, yuan } from '@/app'
import { isReduced, noteText } from '@/components/goods/product-card/card-rules'
import type { ProductAnswer } from '@/records/product-page'
import type { Loose } from '@/records/loose'
import type { SpecRecord } from '@/records/product'

/** What the price area of a product shows; what is missing isn't drawn. */
interface PriceView {
  /** What it costs the seller. */
  cost?: { text: string; colour?: string }
  /** The price for the viewer, a span like "39.00-48.80" when it depends on the spec. */
  price?: { tag: string; amount: string; colour?: string }
  dollars?: string
  /** Words that follow the price. */
  notes?: string[]
  /** Struck through. */
  market?: string
  label?: string
  /** The price of a member's level, as the important one where the viewer pays it. */
  member?: { level: string; amount: Loose; own: boolean }
  /** Prices for others, each with its words. */
  more?: { amount: Loose; text?: string }[]
}

export type ChosenPrice = Pick<SpecRecord, 'sell_price' | 'market_price'>

/** `spec` is the one that was chosen on the page itself. */
export function priceView(answer: ProductAnswer, feeWord: string, spec?: ChosenPrice): PriceView {
  const type = toNumber(answer.sysset?.price_show_type)
  const chosen = isSet(spec?.sell_price) ? spec : undefined
  if (type === 1 || type === 2) return memberView(answer, type, chosen)
  if (type) return {}
  const { product } = answer
  const view = isOn(answer.custom?.show_price) ? costView(answer, chosen) : plainView(answer, feeWord, chosen)
  const more = toList(product.priceshows).map(({ sell_price, price_show_text }) => ({
    amount: sell_price,
    text: price_show_text,
  }))
  return { ...view, more: [...(view.more ?? []), ...more] }
}

function plainView(answer: ProductAnswer, feeWord: string, chosen?: ChosenPrice): PriceView {
  const { product } = answer
  const text = noteText(product, 'text', '')
  const notes = [noteText(product, 'unit', ''), text, feeOf(answer, feeWord)]
  const dollars = dollarsOf(answer)
  return {
    price: priceOf(dollars ? spanOf(answer) : spanOf(answer, chosen)),
    dollars,
    notes: (dollars ? [text] : chosen ? [] : notes).filter(Boolean),
    market: marketOf(answer, chosen),
    label: (product.yingxiao_tag || {}).content,
    more:
      isOn(product.price_show) && isSet(product.sell_putongprice)
        ? [{ amount: product.sell_putongprice }]
        : [],
  }
}

/** Cost and price, each in the operator's words and colours, where they are not hidden. */
function costView(answer: ProductAnswer, chosen?: ChosenPrice): PriceView {
  const { product, shopset = {} } = answer
  const { cost_name, cost_color, sellprice_name, sellprice_color } = shopset
  const view: PriceView = {}
  if (same(shopset.hide_cost, 0)) {
    const amount = yuan(product.cost_price)
    view.cost = { text: cost_name ? cost_name + amount : `成本价：￥${yuan(amount)}`, colour: cost_color }
  }
  if (same(shopset.hide_sellprice, 0)) {
    const unit = chosen ? '' : noteText(product, 'unit', '')
    const price = priceOf(spanOf(answer, chosen))
    view.price = { ...price, tag: sellprice_name || price.tag, colour: sellprice_color }
    view.notes = [unit, noteText(product, 'text', '')].filter(Boolean)
    view.market = marketOf(answer, chosen)
  }
  return view
}

/** The price for everybody and the one of the member's level. */
function memberView(answer: ProductAnswer, type: number, chosen?: ChosenPrice): PriceView {
  const { is_vip, lvprice, level_name = '', sell_price, vip_price = '', min_price } = answer.product
  // What a level pays is told for the cheapest spec alone.
  if (chosen && ![min_price, sell_price].some((price) => same(price, chosen.sell_price)))
    return { price: priceOf(spanOf(answer, chosen)), market: marketOf(answer, chosen) }
  const dollars = dollarsOf(answer)
  const price = priceOf(dollars ? spanOf(answer) : String(min_price ?? ''))
  if (isOn(is_vip)) {
    const member = isOn(lvprice) ? { level: level_name, amount: sell_price || 0, own: true } : undefined
    return { price, dollars, member }
  }
  const member =
    type === 2 && isOn(lvprice) ? { level: level_name, amount: vip_price, own: false } : undefined
  return { price, dollars, market: marketOf(answer), member }
}

/** Guests may be shown words in place of the price, which have no money sign. */
function priceOf(amount: string) {
  return { tag: isNaN(parseFloat(amount)) ? '' : '￥', amount: yuan(amount) }
}

const isSpan = ({ product: { min_price, max_price } }: ProductAnswer) =>
  toNumber(max_price) > 0 && !same(min_price, max_price)

function spanOf(answer: ProductAnswer, chosen?: ChosenPrice): string {
  if (chosen) return String(chosen.sell_price)
  const { min_price, max_price, sell_price } = answer.product
  return isSpan(answer)
    ? filled`${min_price}-${max_price}` || String(max_price)
    : String(min_price ?? sell_price ?? '')
}

function dollarsOf({ showprice_dollar, product: { usdmin_price, usdmax_price } }: ProductAnswer) {
  if (!isOn(showprice_dollar) || !toNumber(usdmin_price)) return undefined
  const isSpan = toNumber(usdmax_price) > 0 && !same(usdmin_price, usdmax_price)
  return `$${usdmin_price}${isSpan ? `-${usdmax_price}` : ''}`
}

function marketOf(answer: ProductAnswer, chosen?: ChosenPrice): string | undefined {
  const { sell_price } = chosen ?? answer.product
  const market_price = chosen?.market_price ?? answer.product.market_price
  if (!isReduced({ sell_price, market_price })) return undefined
  return `￥${yuan(market_price)}${isSpan(answer) && !chosen ? '起' : ''}`
}

function feeOf({ product }: ProductAnswer, feeWord: string): string {
  const { min_service_fee: least, max_service_fee: most, service_fee, service_fee_switch } = product
  if (!toNumber(least) || !isOn(service_fee_switch) || !(toNumber(service_fee) > 0)) return ''
  return `+${least}${toNumber(most) && !same(least, most) ? `-${most}` : ''}${feeWord}`
}
