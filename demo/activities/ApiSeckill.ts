/*
 * Sets up checkout, orders and reviews for the flash sales; `read` turns a request into a purchase
 * and refuses it outside the sale's time.
 */
import { activityShop } from './activity-shop'
import { choose, guigeOf } from './bought'
import { dollarRate, goodInDollars } from './dollars'
import { checkSale } from './flash-sales'
import { promisedFor } from '../orders/promises'

const shop = activityShop('seckill', {
  read({ data }) {
    // When prodata is there it wins over the separate fields: "40,0,2" means product 40, its first
    // specification, two pieces.
    const [proid, ggid, num] = data.prodata?.split(',') ?? [data.proid, data.ggid, data.num]
    const bought = choose('seckill', proid, ggid, num)
    // The time is checked whenever the purchase is read, so a page opened during the sale doesn't
    // keep its price afterwards.
    checkSale(bought.good)
    const dollars = bought.good.id === goodInDollars ? { price_dollar: true, usdrate: dollarRate } : {}
    return {
      ...bought,
      answer: { guige: guigeOf(bought), num: bought.num, buytype: 0, ...dollars },
      order: promisedFor(bought.good.price),
    }
  },
  list: { seckillset: { comment: 1 } },
})

export const { buy, createOrder, orderlist, orderdetail, closeOrder, delOrder } = shop
export const { orderCollect, refund, comment, commentlist } = shop
