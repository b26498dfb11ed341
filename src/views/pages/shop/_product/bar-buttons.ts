import { isOn, same, toNumber, yuan } from '@/app'
import { inStock } from '@/components/goods/selling-lines/buying'
import type { Loose } from '@/records/loose'
import { isInline } from './inline-choice'
import type { ProductAnswer } from '@/records/product-page'

/**
 * What a button of the bar does: a purchase dialog for the cart, the checkout or an order at once; the same
 * without a dialog for what was chosen on the page; share; ask the seller.
 */
export type BarDeed = 'add' | 'buy' | 'once' | 'addChosen' | 'buyChosen' | 'share' | 'ask'

export interface BarButton {
  text: string
  /** Under the text. */
  more?: string
  /** One of these two. */
  deed?: BarDeed
  link?: string
  /** The second of the theme's colours. */
  second?: boolean
  colours?: { background?: string; color?: string }
}

/** Goods of a vending machine, as the link that opened the page named them. */
export interface Vending {
  dgprodata?: string
  devicedata?: string
}

/** `stock` is that of the spec chosen on the page, else the product's. */
export function barButtons(answer: ProductAnswer, stock?: Loose, vending: Vending = {}): BarButton[] {
  const { product, showjiesheng, is_member_auto_addlogin } = answer
  const buying = product.buybtn_name || '立即购买'
  const buy: BarButton = product.buybtn_link_url
    ? { text: buying, link: product.buybtn_link_url }
    : { text: buying, deed: 'buy' }

  if (isOn(showjiesheng)) {
    const saved = toNumber(product.jiesheng_money) > 0 ? `省￥${yuan(product.jiesheng_money)}` : undefined
    const earned = `赚￥${yuan(product.commission ?? 0)}`
    return [
      { text: '分享赚钱', more: earned, deed: 'share', second: true },
      { ...buy, more: saved },
    ]
  }
  if (isOn(is_member_auto_addlogin)) return [{ text: buying, deed: 'once' }]
  if (isOn(product.price_type)) return askButtons(answer)

  const isAhead =
    toNumber(product.shop_yuding) && inStock({ stock }) <= 0 && toNumber(product.yuding_stock) > 0
  return [...addButtons(answer, vending), isAhead ? { text: '预定', deed: 'buy' } : buyButton()]

  function buyButton(): BarButton {
    if (isInline(answer)) return { text: '立即购买', deed: 'buyChosen' }
    const { dgprodata, devicedata } = vending
    if (buy.link || !dgprodata || !devicedata) return buy
    return { text: buying, link: `/pagesB/shop/buy?prodata=${dgprodata}&devicedata=${devicedata}` }
  }
}

/** A product without a price: the operator may have given the button colours and a link, or taken it away. */
function askButtons({ product, custom }: ProductAnswer): BarButton[] {
  const text = product.xunjia_text || '联系TA'
  if (!isOn(custom?.product_xunjia_btn)) return [{ text, deed: 'ask' }]
  if (!isOn(product.show_xunjia_btn)) return []
  const colours = { background: product.xunjia_btn_bgcolor, color: product.xunjia_btn_color }
  const link = product.xunjia_btn_url
  return [link ? { text, colours, link } : { text, colours, deed: 'ask' }]
}

/** What isn't shipped can't wait in a cart. */
function addButtons(answer: ProductAnswer, { dgprodata }: Vending): BarButton[] {
  const { freighttype, product_type, addcart_name, addcart_link_url: link } = answer.product
  if (same(freighttype, 3) || same(freighttype, 4) || same(product_type, 9)) return []
  const second = true
  if (isInline(answer)) {
    return [{ text: `加入${answer.shopset?.gwc_name || '购物车'}`, deed: 'addChosen', second }]
  }
  const text = addcart_name || '加入购物车'
  if (link) return [{ text, link, second }]
  return dgprodata ? [] : [{ text, deed: 'add', second }]
}
