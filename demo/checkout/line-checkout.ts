import { defaultAddress } from '../addresses/addresses'
import { memberOf, type Ask, type Fields } from '../ask'
import { levelDiscount, levelRate } from '../member/levels'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import type { NewLineOrder } from '../orders/line-orders'
import { fromCents } from '../texts'
import type { Basket } from './baskets'
import { deliveriesOf } from './deliveries'
import { deliveryFields, readDelivery } from './delivery-choice'
import { couponsFor } from './order-parts'
import { chosenCoupon, paidByPoints, spend, worthOfCoupon, worthOfPoints } from './spending'
import { contactOf } from '../addresses/receivers'

/** What somebody buys in a line, as its checkout and its order tell it. */
export interface Sale {
  basket: Basket
  product: Fields
  /** What the leader of a team saves, in cents. */
  leader?: number
  /** What the checkout gets beside the usual. */
  answer?: Fields
  /** What the order remembers of the goods. */
  order: Fields
}

interface Rules {
  /** What is bought, as checkout and order ask for it. */
  read: (ask: Ask) => Sale
  /** Neither coupons nor the discount of the member's level. */
  fixed?: boolean
  /** Points pay their share of the freight too. */
  pointsForFreight?: boolean
  /** Takes the order and answers its `payorderid`. */
  place: (member: Member, order: NewLineOrder) => number
}

/** The checkout of one merchant's goods in a line other than the shop, and the order that comes of it. */
export function lineCheckout({ read, fixed, pointsForFreight, place }: Rules) {
  function couponsOf(member: Member, basket: Basket): Fields[] {
    if (fixed) return []
    // Shares of a price that is cut already aren't given.
    return couponsFor(member, basket).filter(({ type, money }) => type === 4 || money)
  }

  return {
    buy(ask: Ask) {
      const member = memberOf(ask)
      const { basket, product, answer } = read(ask)
      const { bid } = basket
      const hasCityDelivery = bid === 0 ? 1 : 0
      const address = defaultAddress(member, hasCityDelivery)
      return {
        status: 1,
        product: { ...product, freighttype: 1, contact_require: 0 },
        business: sellerOf(bid),
        address: address ?? [],
        ...contactOf(member),
        havetongcheng: hasCityDelivery,
        needLocation: 1,
        freightList: deliveriesOf(basket, address).filter(({ pstype }) => pstype <= 4),
        couponList: couponsOf(member, basket),
        userinfo: {
          discount: fixed ? 0 : levelRate(member),
          score: member.funds.score,
          ...worthOfPoints(member),
        },
        scorebdkyf: '0',
        ...answer,
      }
    },

    createOrder(ask: Ask) {
      const { data } = ask
      const member = memberOf(ask)
      const { basket, leader = 0, order } = read(ask)
      const { bid, lines, sum } = basket
      const delivery = readDelivery(ask, member, { ...data, freight_id: data.freightid }, basket)
      const coupon = chosenCoupon(couponsOf(member, basket), data.couponrid)

      const level = fixed ? 0 : Math.round(((sum - leader) * levelDiscount(member)) / 100)
      const reduction = worthOfCoupon(coupon, sum - leader - level)
      const freight = coupon?.type === 4 ? 0 : delivery.price
      const net = sum - leader - level - reduction
      const points = paidByPoints(member, net + (pointsForFreight ? freight : 0), data.usescore)

      const giveBack = spend(member, { points, coupons: [coupon] })
      for (const { spec, num } of lines) spec.stock -= num
      const payorderid = place(member, {
        bid,
        leader_money: fromCents(leader),
        leveldk_money: fromCents(level),
        coupon_money: fromCents(reduction),
        freight_price: fromCents(freight),
        scoredk_money: fromCents(points),
        totalprice: fromCents(net + freight - points),
        ...deliveryFields(delivery, ask),
        ...order,
        undo() {
          for (const { spec, num } of lines) spec.stock += num
          giveBack()
        },
      })
      return { status: 1, payorderid }
    },
  }
}
