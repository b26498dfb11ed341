/*
 * Prepares and places takeaway orders. `buy` prices the chosen dishes and adds address, ways of
 * delivery and packing; `createOrder` works all of it out again from the submitted entry and
 * relies on no amount that `buy` has shown. Sums are kept in cents and become text through
 * `fromCents` only on their way out.
 */
import { defaultAddress } from '../addresses/addresses'
import { memberOf, type Ask } from '../ask'
import type { Basket } from '../checkout/baskets'
import { deliveriesOf } from '../checkout/deliveries'
import { deliveryFields, readDelivery } from '../checkout/delivery-choice'
import { fromCents } from '../texts'
import { chosenDishes, seenDishes, takeOut, type DishLine } from './dish-carts'
import { mealAnswer, mealOf, payer, settle } from './meal-prices'
import { packFee } from './menu'
import { orderIn, placeTakeaway } from './orders'
import { contactOf } from '../addresses/receivers'

export { getcuxiaoinfo } from './meal-prices'

/**
 * Counts portions, not lines, and answers in cents: with a `packFee` of 1.5, two lines of 2 and 1
 * portions make 3 * 1.5 * 100 = 450.
 */
const packingOf = (lines: DishLine[]) => lines.reduce((sum, { num }) => sum + num, 0) * packFee * 100

/**
 * Delivery is worked out from merchant and sum alone, so the dishes aren't passed on as lines.
 */
const basketOf = ({ bid, sum }: { bid: number; sum: number }): Basket => ({ bid, sum, lines: [] })

export function buy(ask: Ask) {
  const member = memberOf(ask)
  const meal = mealOf(member, chosenDishes(ask), false)
  // A member may have no address yet: the client then gets an empty list, while `deliveriesOf`
  // gets undefined.
  const address = defaultAddress(member, 1)
  return {
    status: 1,
    havetongcheng: 1,
    address: address ?? [],
    ...contactOf(member),
    userinfo: payer(member),
    needLocation: 1,
    scorebdkyf: '0',
    allbuydata: {
      [meal.bid]: {
        ...mealAnswer(meal),
        pack_fee: fromCents(packingOf(meal.lines)),
        freightList: deliveriesOf(basketOf(meal), address),
        freightkey: 0,
        freight_time: '尽快送达',
      },
    },
  }
}

export function createOrder(ask: Ask) {
  const member = memberOf(ask)
  const { entry, own } = orderIn(ask)
  // Refuses if the cart no longer holds what the customer saw, before anything is settled.
  const meal = mealOf(member, seenDishes(own), false)
  const delivery = readDelivery(ask, member, entry, basketOf(meal))
  const packing = packingOf(meal.lines)
  const amounts = settle(member, meal, ask.data, entry, { own: packing, onTop: delivery.price })
  // `takeOut` empties the cart, so it comes after delivery and amounts are settled: a refusal
  // there leaves the dishes where they were. The note joins its two parts with "；" and skips an
  // empty one.
  const payorderid = placeTakeaway(member, {
    bid: meal.bid,
    prolist: takeOut(meal.lines),
    freight_price: fromCents(delivery.price),
    ...amounts,
    pack_fee: fromCents(packing),
    ...deliveryFields(delivery, ask),
    latitude: delivery.address?.latitude,
    longitude: delivery.address?.longitude,
    message: [entry.field1, entry.message].filter(Boolean).join('；'),
  })
  return { status: 1, payorderid }
}
