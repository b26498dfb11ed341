/*
 * Sets up checkout, orders and reviews for the group purchase, with a `read` that takes just a
 * product and a quantity.
 */
import { activityShop } from './activity-shop'
import { choose } from './bought'

const shop = activityShop('tuangou', {
  read({ data }) {
    // Here prodata has two parts, "32,3" being three pieces of product 32. The 0 below makes
    // `choose` take the first specification.
    const [proid, num] = data.prodata?.split(',') ?? [data.proid, data.num]
    const bought = choose('tuangou', proid, 0, num)
    return { ...bought, answer: { num: bought.num } }
  },
  list: { tuangouset: { comment: 1 } },
})

export const { buy, createOrder, orderlist, orderdetail, closeOrder, delOrder } = shop
export const { orderCollect, refund, comment, commentlist } = shop
