/*
 * Seeds sample reviews of dishes and builds the endpoints by which a member reviews an ordered
 * dish, an order's seller or a delivery. Seeded and newly written dish reviews lie in one
 * collection, from which the list endpoint reads by dish. The orders come from a function called
 * for each request, so a caller can put its own choice of orders in place of the line's.
 */
import type { ReviewRecord } from '@/records/review'
import { memberOf, oneOf, pageOf, refuse, type Ask } from '../ask'
import { jobs } from '../field-work/jobs'
import { readReview } from '../goods/reviews'
import { sayOf } from '../merchants/said-of-merchants'
import { lineOrdersOf } from '../orders/line-orders'
import { reviewing } from '../orders/reviewing'
import { ofAll } from '../records'
import { timeText } from '../texts'
import { dishes } from './dishes'
import { faceOf } from '../members'

interface DishReview extends ReviewRecord {
  id: number
  proid: number
}

/**
 * A text without a reply gets an empty one where the tuple is taken apart. With 11 texts and 7
 * names, a pair of both would come again only after 77 turns, and the seeds go no further than
 * turn 35.
 */
const said: [text: string, score: number, reply?: string][] = [
  ['上菜很快，端上来还冒着热气，分量两个人吃刚好。', 5],
  ['味道清淡，老人孩子都喜欢。', 5],
  ['外卖包装很严实，汤一滴没洒。', 5],
  ['比上次咸了一点。', 4, '谢谢提醒，已经和后厨说了，下次可以备注少盐。'],
  ['每周都来吃，味道一直没变。', 5],
  ['带外地朋友来的，他们吃完又加了一份。', 5],
  ['食材新鲜，看得出是当天做的。', 5],
  ['等了二十分钟，好在值得。', 4, '周末人多，让您久等了，可以提前在线取号。'],
  ['孩子把汤汁都拌了饭。', 5],
  ['一个人来也能点，分量合适。', 5],
  ['火候正好，不油腻。', 5],
]
const guests = ['小**鱼', '林**', 'A**y', '豆**', '王**梅', '山里的风', '陈**生']
const day = 86_400_000

const dishReviews = ofAll<DishReview>(
  dishes.slice(0, 12).flatMap(({ id }, dish) =>
    [0, 1, 2].slice(dish % 2).map((place) => {
      // Dishes at even places get three reviews, those at odd places two: dish 1 starts at place 1
      // and has turns 4 and 5. Dish 4 at place 0 has turn 12, hence text 1 and guest 5.
      const turn = dish * 3 + place
      const [content, score, reply_content = ''] = said[turn % said.length]
      return {
        proid: id,
        nickname: guests[turn % guests.length],
        headimg: faceOf(turn % guests.length),
        score,
        createtime: timeText(new Date(Date.now() - (place * 9 + dish * 0.7 + 1) * day)),
        content,
        content_pic: '' as const,
        ggname: '',
        reply_content,
      }
    }),
  ),
)

/** The reviews of a dish, the newest first. */
export function dishReviewsOf(proid: unknown): DishReview[] {
  return dishReviews.rows.filter((review) => review.proid === Number(proid))
}

/** What the pages of a family answer to those who have eaten. */
export function reviewsIn(line: string, ordersOf = (ask: Ask) => lineOrdersOf(ask, line)) {
  const dishOf = (ask: Ask) => {
    const dishes = ordersOf(ask).flatMap(({ prolist }) => prolist)
    return oneOf(dishes, ask.data.ogid, '订单商品不存在')
  }
  const rideOf = (ask: Ask) => {
    const job = jobs.find(ask.data.id, '配送不存在')
    // Somebody else's delivery and one that is still under way are refused with the same words.
    return job.customer === memberOf(ask) && job.status === 4 ? job.more : refuse('送达后才能评价')
  }
  // For a dish, proid and ggname are spread after what the request says, so the ordered line
  // decides which dish is reviewed.
  return {
    comment: reviewing(dishOf, 'iscomment', (ask, { proid, ggname }) =>
      dishReviews.add({ ...readReview(ask), proid, ggname }),
    ),
    commentdp: reviewing((ask) => oneOf(ordersOf(ask), ask.data.orderid, '订单不存在'), 'iscommentdp', sayOf),
    commentps: reviewing(rideOf),
    commentlist: (ask: Ask) => ({ status: 1, data: pageOf(dishReviewsOf(ask.data.proid), ask) }),
  }
}
