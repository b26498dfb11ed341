/*
 * Builds the smallest checkouts, and the choices that go with them, so that a test spells out only
 * what it is about. Whatever a caller passes as `more` is spread last and replaces the defaults. A
 * shop from here has one line with `num` 1, priced like its `product_price`, so both ways of
 * summing its goods agree until a test overrides one of them.
 */
import { newOrderChoice, newShopChoice, type OrderChoice, type ShopChoice } from './choices'
import type { BuyCoupon, BuyLine, BuyShop, Checkout } from '@/records/shop-checkout'

/** Small checkouts for the tests of this page. */
export function line(id: number, price: number | string, num = 1, more: object = {}): BuyLine {
  const name = `商品${id}`
  return {
    num,
    product: { id, name, pic: '', sell_price: price, ...more },
    guige: { id: id * 100, name: '', sell_price: price },
  }
}

export function shop(bid: number, product_price: number | string, more: Partial<BuyShop> = {}): BuyShop {
  return {
    bid,
    business: { name: `店${bid}` },
    prodata: [line(1, product_price)],
    prodatastr: '1,100,1',
    product_price,
    freightList: [{ id: 1, name: '快递', pstype: 0, freight_price: 0 }],
    ...more,
  }
}

export function coupon(id: number, more: Partial<BuyCoupon> = {}): BuyCoupon {
  return { id, name: `券${id}`, type: 1, couponmoney: 10, ...more }
}

/**
 * Shops are keyed by `bid`; of two with the same one, the later stays.
 */
export function checkout(shops: BuyShop[], more: Partial<Checkout> = {}): Checkout {
  return { allbuydata: Object.fromEntries(shops.map((shop) => [shop.bid, shop])), ...more }
}

/** The choices for shops 0, 1 ... */
export function chosen(shops: Partial<ShopChoice>[] = [{}], more: Partial<OrderChoice> = {}): OrderChoice {
  // The place in the list becomes the key, so the first choice belongs to the shop with `bid` 0.
  const entries = shops.map((choice, bid) => [bid, { ...newShopChoice(), ...choice }])
  return { ...newOrderChoice(), shops: Object.fromEntries(entries), ...more }
}
