import { refuse, type Ask, type Endpoint, type Fields } from '../ask'
import type { Good } from '../goods/goods'
import { addReview } from '../goods/reviews'
import { specsOf } from '../goods/specs'
import { lineOrdersOf } from './line-orders'

let last = 0

/** One of several goods that are ordered as one. */
export const packageItem = (good: Good, num = 1): Fields => ({
  id: ++last,
  gg_proid: good.id,
  name: good.name,
  gg_proname: good.name,
  ggname: specsOf(good)[0].name,
  pic: `/upload/${good.pic}`,
  sell_price: good.price.toFixed(2),
  num,
  iscomment: 0,
})

/** What the member says of each of them; the shop shows it with the product. */
export function itemReviews(line: string): Endpoint {
  const itemOf = (ask: Ask) =>
    lineOrdersOf(ask, line)
      .filter(({ status }) => status === 3)
      .flatMap(({ prolist }): Fields[] => prolist)
      .find(({ id }) => id === Number(ask.data.ogid)) ?? refuse('收货后才能评价')
  return {
    get(ask) {
      const og = itemOf(ask)
      return { status: 1, og, comment: og.review ?? '' }
    },
    post(ask) {
      const og = itemOf(ask)
      if (og.review) refuse('您已经评价过该商品')
      Object.assign(og, { review: addReview(ask, og.gg_proid, og.ggname), iscomment: 1 })
      return { status: 1, msg: '评价成功' }
    },
  }
}
