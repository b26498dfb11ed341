/*
 * Works out what one shop's order costs from the server's record and the member's choices. The
 * order of steps matters: goods come first, then coupons, member discount and promotions, then
 * freight and packaging, then the invoice on that net sum, and points last on everything due. Each
 * part is returned beside the total so that it can be shown on its own.
 */
import { chosenOption } from '@/components/checkout/delivery'
import { cents, isOn, toList, toNumber } from '@/app'
import type { DeliveryOption } from '@/records/checkout'
import { pointsPrice } from '@/components/checkout/points'
import { promotionMoney } from '@/components/checkout/promotions'
import type { OrderChoice, ShopChoice } from './choices'
import { freightPrice } from './company'
import { chosenCoupons, effectOf } from './coupons'
import { chosenPackaging, priceOf } from './lines'
import { promotionPrice } from './promotions'
import type { BuyShop, Checkout } from '@/records/shop-checkout'

/** What one shop's order comes to. All amounts are cents. */
export interface ShopPrices {
  option?: DeliveryOption
  goods: number
  memberDiscount: number
  packaging: number
  freight: number
  /** What coupons take off the goods, and of the freight. */
  coupons: number
  freeFreight: number
  /** Below 0 they make it cheaper. */
  promotions: number
  invoice: number
  points: number
  total: number
}

export function shopPrices(checkout: Checkout, key: string, choice: OrderChoice): ShopPrices {
  const shop = checkout.allbuydata[key]
  const mine = choice.shops[key]
  const option = chosenOption(toList(shop.freightList), mine, shop.freightkey)
  // A valid code replaces the goods' price here only; freight below is still figured from the
  // price without it.
  const goods = choice.code.isValid ? codePrice(shop, mine) : goodsPrice(shop, mine)
  const packaging = packagingPrice(shop, mine)
  const freight = option ? freightPrice(goodsPrice(shop, mine), option, mine) : 0

  const effect = effectOf(chosenCoupons(shop, mine), shop, mine)
  const coupons = effect?.money ?? 0
  // `freight` itself stays at the full amount, so whoever shows both has to subtract this.
  const freeFreight = effect?.freeFreight ? freight : 0
  // The member discount yields only to a coupon that takes money off; one that merely frees the
  // freight has `coupons` at 0 and leaves it in place.
  const barsDiscount = isOn(checkout.coupon_not_used_discount) || effect?.noDiscount
  const memberDiscount = barsDiscount && coupons > 0 ? 0 : cents(shop.leveldk_money)

  const promotions = promotionMoney(shop, mine, (one) => promotionPrice(shop, one))
  // Cut off at 0 before freight is added, so that reductions beyond the goods' price don't pay for
  // delivery: goods of 1000 with a coupon of 1500 and freight of 800 still leave 800 due.
  // Promotions are added because they are negative when they make it cheaper.
  const forGoods = Math.max(0, goods - memberDiscount - cents(shop.manjian_money) - coupons + promotions)
  const net = forGoods + freight - freeFreight + packaging
  // The rate is a percentage, and the result is rounded to whole cents: 1250 at a rate of 3 gives
  // 37.5, so 38.
  const invoice = mine.invoice ? Math.round((net * invoiceRate(shop)) / 100) : 0
  const due = net + invoice
  // Points are figured on the sum with the invoice, and are told how much of it is freight still
  // to be paid.
  const points =
    isOn(checkout.business_selfscore) && mine.usescore
      ? pointsPrice(due, freight - freeFreight, checkout.scoredkdataArr?.[key])
      : 0
  return {
    option,
    goods,
    memberDiscount,
    packaging,
    freight,
    coupons,
    freeFreight,
    promotions,
    invoice,
    points,
    total: Math.max(0, due - points),
  }
}

/** The goods without a code, at the prices that the member has entered. */
export function goodsPrice({ prodata, product_price }: BuyShop, { prices }: ShopChoice): number {
  // Without an entered price the server's sum counts. A single entry, even for one line, makes all
  // lines be summed anew; `prices` is keyed by a line's place in `prodata`.
  if (!Object.keys(prices).length) return cents(product_price)
  return prodata.reduce((sum, line, place) => sum + priceOf(line, prices[place]) * toNumber(line.num), 0)
}

/** Goods may have a price of their own for those who know the code. */
function codePrice(shop: BuyShop, choice: ShopChoice): number {
  const sum = shop.prodata.reduce((sum, line, place) => {
    const price = cents(line.product.price_discount_code_zc)
    // A code price counts only above 0, and then goes before an entered one; other lines keep
    // their usual price, so a shop can mix both.
    return sum + (price > 0 ? price : priceOf(line, choice.prices[place])) * toNumber(line.num)
  }, 0)
  return sum || goodsPrice(shop, choice)
}

function packagingPrice({ prodata }: BuyShop, { packagings }: ShopChoice): number {
  // Packaging is charged once per line, whatever its `num`.
  return prodata.reduce(
    (sum, line, place) => sum + cents(chosenPackaging(line, packagings[place])?.weight_price),
    0,
  )
}

function invoiceRate({ business }: BuyShop): number {
  // The rate applies only if the shop gives invoices, and a negative one counts as 0.
  return toNumber(business.invoice) > 0 ? Math.max(0, toNumber(business.invoice_rate)) : 0
}
