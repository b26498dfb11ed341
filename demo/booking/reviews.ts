/*
 * Files reviews of services and staff in the store that goods use, with their numbers shifted so
 * that the kinds stay apart. Reading, writing and the samples all go through `reviewNumber`. The
 * samples are added once, when the module loads.
 */
import type { Ask } from '../ask'
import { addReview, reviews, reviewsOf } from '../goods/reviews'
import { timeText } from '../texts'
import { faceOf } from '../members'

/** Reviews of services and of who carried them out are kept beside those of goods, under numbers of their own. */
const numbers = { service: 10_000, helper: 20_000 }
type Reviewed = keyof typeof numbers

/**
 * Service 4 becomes 10004 and helper 2 becomes 20002. The ranges stay apart as long as the plain
 * numbers are below 10000.
 */
export const reviewNumber = (of: Reviewed, id: number) => numbers[of] + id

export const reviewsFor = (of: Reviewed, id: unknown) => reviewsOf(reviewNumber(of, Number(id)))

export const review = (ask: Ask, of: Reviewed, id: number) => addReview(ask, reviewNumber(of, id))

const said: [of: Reviewed, id: number, nickname: string, content: string, score?: number, reply?: string][] =
  [
    ['service', 1, '林**', '两个小时把厨房和卫生间都收拾干净了，连水龙头都擦亮了。'],
    ['service', 1, '山里的风', '准时，话不多，做事细。下次还约周阿姨。'],
    ['service', 3, '豆**', '茶席布置得很雅致，客人都在拍照。'],
    [
      'service',
      4,
      '陈**生',
      '洗完出风没有味道了，师傅还教了怎么拆滤网。',
      4,
      '谢谢您的肯定，明年换季再来找我们。',
    ],
    ['helper', 1, '柚子茶不加糖', '阿姨很细心，猫毛都清理干净了。'],
    ['helper', 2, 'A**y', '一看就知道哪里坏了，没有乱收费。'],
    ['helper', 2, '王**梅', '晚到了一刻钟，活做得不错。', 3, '路上堵车，让您久等了。'],
    ['helper', 3, '早睡早起的阿哲', '讲茶讲得有意思，孩子也听进去了。'],
  ]

// The position in the list sets the face and the age: the first review is 31 hours old, the second
// 62. Positions 0, 3 and 6 get pictures.
for (const [age, [of, id, nickname, content, score = 5, reply_content = '']] of said.entries()) {
  reviews.add({
    proid: reviewNumber(of, id),
    mid: 0,
    nickname,
    headimg: faceOf(age),
    score,
    createtime: timeText(new Date(Date.now() - (age + 1) * 31 * 3600_000)),
    content,
    content_pic: age % 3 ? '' : ['/upload/towel.svg', '/upload/plant.svg'],
    ggname: '',
    reply_content,
  })
}
