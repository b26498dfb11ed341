/*
 * Takes gifts from the choice to the placed order. Both buy and createOrder read the same prodata
 * text through basketsOf, which splits it into one basket for each merchant and works out money
 * and points afresh. While buy only shows the baskets with their deliveries, createOrder checks
 * the points, takes the stock, clears the cart and places one order for each basket under a single
 * payorderid. Money is counted in cents until fromCents writes it out.
 */
import { defaultAddress } from '../addresses/addresses'
import { memberOf, refuse, type Ask, type Fields } from '../ask'
import type { Basket } from '../checkout/baskets'
import { deliveriesOf } from '../checkout/deliveries'
import { deliveryFields, readDelivery } from '../checkout/delivery-choice'
import type { Spec } from '../goods/specs'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { stores } from '../merchants/stores'
import { lineOrders } from '../orders/line-orders'
import { fromCents } from '../texts'
import { giftCart } from './cart'
import { chooseGift, giftPriceFor, giftRow } from './gifts'
import { giftOrder, sampleOrders } from './gift-orders'
import { contactOf } from '../addresses/receivers'

const { place, endpoints } = lineOrders({
  name: 'scoreshop',
  folder: '/activity/scoreshop',
  samples: sampleOrders,
  list: { show_refund: 1 },
  page: ({ bid, prolist }) => ({
    prolist,
    scoreshopset: { show_refund: 1 },
    storelist: stores.filter((store) => store.bid === bid),
  }),
})

export const { orderlist, orderdetail, closeOrder, delOrder, orderCollect, refund } = endpoints

/** What is bought from one merchant, with the money and the points that it costs. */
interface GiftBasket extends Basket {
  gifts: { spec: Spec; num: number }[]
  money: number
  points: number
}

/** Reads product id, quantity and spec id joined by ",", the lines by "-". */
function basketsOf(prodata: unknown, member: Member): GiftBasket[] {
  // "7,2,70-9,1,90" gives two gifts: two of product 7 in spec 70, and one of product 9 in spec 90.
  // The quantity stands before the spec id here, but chooseGift takes it last.
  const gifts = String(prodata ?? '')
    .split('-')
    .map((line) => line.split(','))
    .map(([proid, num, ggid]) => chooseGift(proid, ggid, num))
  // Without the comparing function the ids would be sorted as text, with 10 before 2.
  const bids = [...new Set(gifts.map(({ spec }) => spec.good.bid))].sort((a, b) => a - b)
  return bids.map((bid) => {
    const own = gifts.filter(({ spec }) => spec.good.bid === bid)
    const sum = (amount: (spec: Spec) => number) =>
      own.reduce((all, { spec, num }) => all + amount(spec) * num, 0)
    // The field sum holds the goods at their own price, money what the member pays for them as
    // gifts. Rounding is needed since 19.99 * 100 falls just short of 1999.
    return {
      bid,
      areGifts: true,
      lines: [],
      gifts: own,
      sum: Math.round(sum(({ price }) => price * 100)),
      money: Math.round(sum((spec) => giftPriceFor(spec, member).money_price * 100)),
      points: sum((spec) => giftPriceFor(spec, member).score_price),
    }
  })
}

export function buy(ask: Ask) {
  const member = memberOf(ask)
  const baskets = basketsOf(ask.data.prodata, member)
  const hasCityDelivery = baskets.some(({ bid }) => bid === 0) ? 1 : 0
  const address = defaultAddress(member, hasCityDelivery)
  // Pairs of merchant id and shop, which Object.fromEntries turns into a record by merchant id.
  const shops = baskets.map((basket): [number, Fields] => [
    basket.bid,
    {
      bid: basket.bid,
      business: sellerOf(basket.bid),
      prodata: basket.gifts.map(({ spec, num }) => ({
        num,
        product: { ...giftRow(spec.good), ...giftPriceFor(spec, member), ggname: spec.name, ggpic: '' },
      })),
      product_price: fromCents(basket.money),
      product_score: basket.points,
      freightList: deliveriesOf(basket, address),
      freightkey: 0,
    },
  ])
  return {
    status: 1,
    allbuydata: Object.fromEntries(shops),
    address: address ?? [],
    havetongcheng: hasCityDelivery,
    ...contactOf(member),
    contact_require: 1,
    needLocation: 1,
  }
}

export function createOrder(ask: Ask) {
  const member = memberOf(ask)
  const { prodata, buydata = [] } = ask.data
  // All deliveries are read before anything is changed, so a refusal here leaves stock and cart as
  // they were.
  const parts = basketsOf(prodata, member).map((basket) => {
    const entry = (buydata as Fields[]).find(({ bid }) => Number(bid) === basket.bid)
    return { basket, delivery: readDelivery(ask, member, entry ?? refuse('请选择配送方式'), basket) }
  })
  // The points of all baskets count together: with 100 points, baskets of 60 and 50 are refused,
  // though either alone could be paid. They are only compared here, not taken.
  const points = parts.reduce((sum, { basket }) => sum + basket.points, 0)
  if (points > member.funds.score) refuse('积分不足')

  const cart = giftCart.of(member)
  const orders = parts.map(({ basket: { bid, gifts }, delivery }) => {
    // The stock is taken when the order is placed, not when it is paid; undo holds the way back.
    for (const { spec, num } of gifts) spec.stock -= num
    const bought = gifts.map(({ spec }) => spec.id)
    // A line leaves the cart whole if its spec is bought, whatever quantity was ordered. The
    // filter makes a list of its own, so removing lines doesn't disturb the loop.
    for (const { id } of cart.rows.filter(({ ggid }) => bought.includes(ggid))) cart.remove(id)
    return {
      ...giftOrder(member, bid, gifts, delivery.price),
      ...deliveryFields(delivery, ask),
      // Adds back exactly what was taken above, so it may run only once for an order.
      undo() {
        for (const { spec, num } of gifts) spec.stock += num
      },
    }
  })
  return { status: 1, payorderid: place(member, ...orders) }
}
