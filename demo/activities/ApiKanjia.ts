/*
 * Sells a product at the price that its bargain has reached.
 */
import { fromCents } from '../texts'
import { activityShop } from './activity-shop'
import { choose } from './bought'
import { bargainToBuy, priceOf } from './bargains'

const shop = activityShop('kanjia', {
  read(ask) {
    // Refuses a bargain that is already ordered or over, so the price below belongs to a running
    // one.
    const bargain = bargainToBuy(ask)
    const { id, proid } = bargain
    const { price } = priceOf(bargain)
    const bought = choose('kanjia', proid, 0)
    // The price must follow the spread to replace the activity price from `choose`. The joinid in
    // the order is what later marks the bargain as bought.
    return {
      ...bought,
      price,
      answer: { joininfo: { id, now_price: fromCents(price) }, business: undefined },
      order: { joinid: id },
    }
  },
  fixed: true,
  pointsForFreight: true,
})

export const { buy, createOrder, orderlist, orderdetail, closeOrder, delOrder, orderCollect, refund } = shop
