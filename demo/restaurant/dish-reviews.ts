/*
 * Makes up reviews for the dishes once, as the module loads, and answers them for one dish or a
 * whole restaurant. Texts, guests and pictures follow from the dish's id, while the times count
 * back from the moment of loading. Both lookups filter into a new array before sorting, so the
 * shared rows keep their order.
 */
import type { ReviewRecord } from '@/records/review'
import { ofAll } from '../records'
import { timeText } from '../texts'
import { dishes, type Dish } from './dishes'

interface DishReview extends ReviewRecord {
  id: number
  proid: number
}

const said: [text: string, score?: number, reply?: string][] = [
  ['上菜很快，味道和小时候吃的一样。'],
  ['分量实在，三个人点四个菜刚刚好。'],
  ['火候好，端上来还冒着热气。'],
  ['稍微咸了一点，配饭正好。', 4, '谢谢提醒，下次点单可以备注少盐。'],
  ['周末人多，等了二十分钟。', 3, '让您久等了，周末建议先在线取号。'],
  ['孩子把汤都喝完了。'],
]

const guests = ['小**鱼', '巷口老陈', 'A**y', '王**梅', '吃饭大过天', '豆**']
const day = 24 * 3600 * 1000

/** What guests say of the dishes; the more a dish is ordered, the more there is. */
export const dishReviews = ofAll<DishReview>(dishes.flatMap(firstReviews))

function firstReviews({ id, sales, pic }: Dish): Omit<DishReview, 'id'>[] {
  // One review for each full 800 sold, at most 8: sales of 6120 give 7, sales under 800 none.
  const count = Math.min(Math.floor(sales / 800), 8)
  return Array.from({ length: count }, (_, place) => {
    // Dish 1001 starts at 1001 % 6 = 5, the last text, and its next review wraps round to the
    // first.
    const turn = id + place
    const [content, score = 5, reply_content = ''] = said[turn % said.length]
    return {
      proid: id,
      nickname: guests[turn % guests.length],
      headimg: `/upload/avatar-${(turn % 6) + 1}.svg`,
      score,
      createtime: timeText(new Date(Date.now() - (place * 2.3 + (turn % 5)) * day)),
      content,
      content_pic: turn % 3 ? '' : [`/upload/${pic}`],
      reply_content,
    }
  })
}

const newestFirst = (a: DishReview, b: DishReview) => b.createtime.localeCompare(a.createtime)

export const reviewsOfDish = (id: number) =>
  dishReviews.rows.filter(({ proid }) => proid === id).sort(newestFirst)

export function reviewsOfRestaurant(bid: number) {
  const own = new Set(dishes.filter((dish) => dish.bid === bid).map(({ id }) => id))
  return dishReviews.rows.filter(({ proid }) => own.has(proid)).sort(newestFirst)
}

/** How many of a hundred were happy. */
export function happyGuests(reviews: ReviewRecord[]): number {
  const happy = reviews.filter(({ score }) => Number(score) > 3).length
  return reviews.length ? Math.round((100 * happy) / reviews.length) : 100
}
