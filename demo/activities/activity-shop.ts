import { pageOf, type Ask } from '../ask'
import { lineCheckout, type Sale } from '../checkout/line-checkout'
import { reviewsOf } from '../goods/reviews'
import { lineOrders, type Line } from '../orders/line-orders'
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
  const { fixed, pointsForFreight } = rules

  return {
    ...endpoints,
    ...lineCheckout({ read: (ask) => saleOf(activity, rules.read(ask)), fixed, pointsForFreight, place }),

    commentlist(ask: Ask) {
      const rows = reviewsOf(offeredGood(activity, ask.data.proid).id)
      return { status: 1, data: pageOf(rows, ask) }
    },
  }
}

function saleOf(activity: Activity, bought: Bought): Sale {
  const { good, spec, num, price, planned, leader, answer, order } = bought
  return {
    basket: {
      planned,
      bid: good.bid,
      lines: [{ good, spec, num, price, glass_record_id: 0 }],
      sum: price * num,
    },
    product: offerRow(activity, good),
    leader,
    answer,
    order: { ...goodsFields(activity, good, spec, num, price), ...order },
  }
}
