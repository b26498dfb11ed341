import { activityShop } from './activity-shop'
import { choose, guigeOf } from './bought'
import { checkSale } from './flash-sales'

/** One of the goods is also priced in dollars. */
const inDollars = 40

const shop = activityShop('seckill', {
  read({ data }) {
    const [proid, ggid, num] = data.prodata?.split(',') ?? [data.proid, data.ggid, data.num]
    const bought = choose('seckill', proid, ggid, num)
    checkSale(bought.good)
    const dollars = bought.good.id === inDollars ? { price_dollar: true, usdrate: 7.1 } : {}
    return { ...bought, answer: { guige: guigeOf(bought), num: bought.num, buytype: 0, ...dollars } }
  },
  list: { seckillset: { comment: 1 } },
})

export const { buy, createOrder, orderlist, orderdetail, closeOrder, delOrder } = shop
export const { orderCollect, refund, comment, commentlist } = shop
