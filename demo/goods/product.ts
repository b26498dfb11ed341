/*
 * Finds goods by id and shapes them for lists and for the purchase dialog. The dialog's answer
 * starts from the list row, so terms such as `product_type` are settled there before the
 * specifications are built.
 */
import type { ProductDetail, ProductRecord } from '@/records/product'
import type { Fields } from '../ask'
import { cardFields } from './card-fields'
import { goods, onlyGifts, type Good } from './goods'
import { specsOf } from './specs'
import { termsOf } from './terms'

/**
 * Takes the id as text or number; one that is unknown or not numeric gives undefined.
 */
export function goodWith(id: unknown): Good | undefined {
  return [...goods, ...onlyGifts].find((good) => good.id === Number(id))
}

/** A product as lists show it. */
export function productRow(good: Good): ProductRecord & Fields {
  // Terms and card fields are spread last and so replace a basic field of the same name.
  return {
    id: good.id,
    bid: good.bid,
    name: good.name,
    sellpoint: good.sellpoint,
    pic: `/upload/${good.pic}`,
    sell_price: good.price.toFixed(2),
    market_price: good.market.toFixed(2),
    stock: good.stock,
    sales: good.sales,
    ...termsOf(good),
    ...cardFields(good),
  }
}

/** What a purchase dialog asks for: the product, its dimensions, and a record for each specification. */
export function detailOf(good: Good): ProductDetail {
  const product = productRow(good)
  const guigedata = Object.entries(good.specs ?? {}).map(([title, items], k) => ({
    k,
    title,
    items: items.map((item, place) => ({ k: place, title: item, ggpic_wholesale: product.pic })),
  }))
  // Keyed by the chosen places: "1,0" is the second item of the first dimension with the first of
  // the second.
  const guigelist = Object.fromEntries(
    specsOf(good).map(({ id, ks, name, price, market, stock, limit_start }) => [
      ks,
      {
        id,
        ks,
        name,
        pic: '',
        sell_price: price.toFixed(2),
        market_price: market.toFixed(2),
        stock,
        limit_start,
        ...(product.product_type === 6 && { prounit: '箱', prounits: '产地直发' }),
      },
    ]),
  )
  return { product, guigedata, guigelist }
}
