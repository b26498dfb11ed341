import { defaultAddress } from '../addresses/addresses'
import { memberOf, pageOf, refuse, type Ask, type Fields } from '../ask'
import type { Basket } from '../checkout/baskets'
import { pointsPerCent } from '../checkout/deductions'
import { deliveriesOf } from '../checkout/deliveries'
import { deliveryFields, readDelivery } from '../checkout/delivery-choice'
import { couponsFor } from '../checkout/order-parts'
import { useCoupon } from '../coupons/coupons'
import { earn, pay } from '../funds'
import { reviewsOf } from '../goods/reviews'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { lineOrders, type Line } from '../orders/line-orders'
import { yuan } from '../texts'
import { goodsFields, type Bought } from './bought'
import { folderOf, offeredGood, offerRow, type Activity } from './offers'
import { sampleOrders } from './sample-orders'

interface Rules extends Partial<Pick<Line, 'pages' | 'samples' | 'list' | 'paid' | 'next'>> {
  /** What is bought, as checkout and order ask for it. */
  read: (ask: Ask) => Bought
  /** Neither coupons nor the discount of the member's level. */
  fixed?: boolean
  /** Points pay their share of the freight too. */
  pointsForFreight?: boolean
}

/** The discount of the member's level, and how much points may pay, in percent. */
const levelDiscount = 2
const pointsPercent = 50

/**
 * All that an activity answers from the checkout to the review. Its module exports the endpoints; product pages,
 * catalogues and joining are answered in files of their own beside it.
 */
export function activityShop(activity: Activity, rules: Rules) {
  const { place, endpoints } = lineOrders({
    name: activity,
    folder: folderOf(activity),
    pages: rules.pages,
    samples: rules.samples ?? (() => sampleOrders(activity)),
    list: rules.list,
    paid: rules.paid,
    next: rules.next,
  })

  function couponsOf(member: Member, basket: Basket): Fields[] {
    if (rules.fixed) return []
    // Shares of a price that is cut already aren't given.
    return couponsFor(member, basket).filter(({ type, money }) => type === 4 || money)
  }

  return {
    ...endpoints,

    buy(ask: Ask) {
      const member = memberOf(ask)
      const bought = rules.read(ask)
      const { good } = bought
      const basket = basketOf(bought)
      const hasCityDelivery = good.bid === 0 ? 1 : 0
      const address = defaultAddress(member, hasCityDelivery)
      const { score } = member.funds
      return {
        status: 1,
        product: { ...offerRow(activity, good), freighttype: 1, contact_require: 0 },
        business: sellerOf(good.bid),
        address: address ?? [],
        linkman: '林晓夏',
        tel: member.tel,
        havetongcheng: hasCityDelivery,
        needLocation: 1,
        freightList: deliveriesOf(basket, address).filter(({ pstype }) => pstype <= 4),
        couponList: couponsOf(member, basket),
        userinfo: {
          discount: rules.fixed ? 0 : 10 - levelDiscount / 10,
          score,
          score2money: 0.01 / pointsPerCent,
          scoredk_money: yuan(Math.floor(score / pointsPerCent)),
          scoremaxtype: 0,
          scoredkmaxpercent: pointsPercent,
        },
        scorebdkyf: '0',
        ...bought.answer,
      }
    },

    createOrder(ask: Ask) {
      const { data } = ask
      const member = memberOf(ask)
      const bought = rules.read(ask)
      const { good, spec, num, price, leader = 0 } = bought
      const basket = basketOf(bought)
      const delivery = readDelivery(ask, member, { ...data, freight_id: data.freightid }, basket)
      const coupon = Number(data.couponrid)
        ? (couponsOf(member, basket).find(({ id }) => id === Number(data.couponrid)) ??
          refuse('优惠券不可用'))
        : undefined

      const level = rules.fixed ? 0 : Math.round(((basket.sum - leader) * levelDiscount) / 100)
      const reduction = Math.min((coupon?.money ?? 0) * 100, basket.sum - leader - level)
      const freight = coupon?.type === 4 ? 0 : delivery.price
      const net = basket.sum - leader - level - reduction
      const share = Math.round(((net + (rules.pointsForFreight ? freight : 0)) * pointsPercent) / 100)
      const worth = Math.floor(member.funds.score / pointsPerCent)
      const byPoints = Number(data.usescore) ? Math.min(worth, share) : 0

      pay(member, 'score', byPoints * pointsPerCent, '购物抵扣')
      if (coupon) useCoupon(member, coupon.id)
      spec.stock -= num
      const payorderid = place(member, {
        bid: good.bid,
        ...goodsFields(activity, good, spec, num, price),
        leader_money: yuan(leader),
        leveldk_money: yuan(level),
        coupon_money: yuan(reduction),
        freight_price: yuan(freight),
        scoredk_money: yuan(byPoints),
        totalprice: yuan(net + freight - byPoints),
        ...deliveryFields(delivery, ask),
        ...bought.order,
        undo() {
          spec.stock += num
          if (coupon) useCoupon(member, coupon.id, false)
          earn(member, 'score', byPoints * pointsPerCent, '订单关闭退回')
        },
      })
      return { status: 1, payorderid }
    },

    commentlist(ask: Ask) {
      const rows = reviewsOf(offeredGood(activity, ask.data.proid).id)
      return { status: 1, data: pageOf(rows, ask) }
    },
  }
}

function basketOf({ good, spec, num, price, planned }: Bought): Basket {
  return { planned, bid: good.bid, lines: [{ good, spec, num, price, glass_record_id: 0 }], sum: price * num }
}
