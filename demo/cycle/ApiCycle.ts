/*
 * Sells a product as a series of planned deliveries. The choice of goods and the plan are read
 * from the request, priced for the whole series, and kept on the order with its stages. The shop
 * built from these parts supplies the endpoints exported below.
 */
import { activityShop } from '../activities/activity-shop'
import { choose, guigeOf } from '../activities/bought'
import { fromCents } from '../texts'
import { readPlan } from './plans'
import { samplePlans } from './samples'
import { plannedFields, sendNext } from './stages'

const shop = activityShop('cycle', {
  read({ data }) {
    const [proid, ggid, each] = String(data.prodata).split(',')
    const plan = readPlan(proid, data.qsdata)
    // The amount bought covers every delivery: 2 each time over 8 deliveries makes 16, and the
    // price follows from that.
    const bought = choose('cycle', proid, ggid, Number(each) * plan.qsnum)
    const order = plannedFields(plan, Number(each))
    const answer = {
      ...plan,
      end_date: order.end_date,
      totalnum: order.num,
      guige: guigeOf(bought),
      product_price: fromCents(bought.price * bought.num),
      buytype: 1,
    }
    return { ...bought, planned: true, answer, order }
  },
  pages: ['orderList', 'orderDetail'],
  samples: samplePlans,
  next: sendNext,
})

export const { buy, createOrder, orderlist, orderdetail, closeOrder, delOrder } = shop
export const { refund, comment, commentlist } = shop
