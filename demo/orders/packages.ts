import { oneOf, type Fields } from '../ask'
import type { Good } from '../goods/goods'
import { addReview } from '../goods/reviews'
import { specsOf } from '../goods/specs'
import { lineOrdersOf } from './line-orders'
import { reviewing } from './reviewing'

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
export const itemReviews = (line: string) =>
  reviewing(
    (ask) => {
      const received = lineOrdersOf(ask, line).filter(({ status }) => status === 3)
      const items = received.flatMap(({ prolist }): Fields[] => prolist)
      return oneOf(items, ask.data.ogid, '收货后才能评价')
    },
    'iscomment',
    (ask, item) => addReview(ask, item.gg_proid, item.ggname),
  )
