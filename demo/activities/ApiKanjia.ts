import { activityShop } from './activity-shop'
import { choose } from './bought'
import { bargains } from './bargains'

const shop = activityShop('kanjia', {
  read(ask) {
    const { id, proid, now_price } = bargains.of(ask).find(ask.data.joinid, '砍价不存在')
    const bought = choose('kanjia', proid, 0)
    return {
      ...bought,
      price: Math.round(now_price * 100),
      answer: { joininfo: { id, now_price: now_price.toFixed(2) }, business: undefined },
      order: { joinid: id },
    }
  },
  fixed: true,
  pointsForFreight: true,
})

export const { buy, createOrder, orderlist, orderdetail, closeOrder, delOrder, orderCollect, refund } = shop
