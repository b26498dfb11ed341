import type { ReviewRecord } from '@/records/review'
import { memberOf, refuse, type Ask } from '../ask'
import { ofAll } from '../records'
import { categories, goods, type Good } from './goods'
import { isIn } from './catalogue'
import { timeText } from '../texts'
import { faceOf } from '../members'

interface Review extends ReviewRecord {
  id: number
  proid: number
  /** The member who wrote it here; 0 for the ones that the shop began with. */
  mid: number
}

/** What customers write, by the category at the top; some were less happy and got an answer. */
const said: Record<number, [text: string, score?: number, reply?: string][]> = {
  1: [
    ['颜色和图片上一样，放在客厅很温柔，家里人都说好看。'],
    ['做工比想象中扎实，没有味道，拆开当天就用上了。'],
    ['尺寸刚刚好，建议下单前先量一下位置。'],
    ['第二次买了，上次的用了一年多还像新的。'],
    ['东西不错，就是快递慢了两天。', 4, '这两天仓库发货量大，让您久等了，下次会更快。'],
  ],
  2: [
    ['拿在手里有分量，洗起来方便，每天都在用。'],
    ['做菜的心情都变好了，配色很舒服。'],
    ['包装很仔细，里外三层，一点磕碰都没有。'],
    ['釉面有一个小黑点，不影响使用。', 3, '手工烧制难免有小斑点，您若介意可以随时找客服换新。'],
    ['送给爸妈的，他们很喜欢。'],
  ],
  3: [
    ['很新鲜，日期就在上个星期，已经回购三次。'],
    ['味道清爽，不会太甜，办公室的同事抢着吃。'],
    ['香气很足，泡第三遍还有味道。'],
    ['分量实在，价格也合适，下次买大份的。'],
    ['有一包漏气了，联系客服马上补发，态度很好。', 4, '抱歉给您添了麻烦，补发的已经寄出。'],
  ],
  4: [
    ['周末带去山里用了，一个人几分钟就收拾好。'],
    ['比看起来轻，地铁上拎着也不费劲。'],
    ['下了一夜小雨，里面是干的，放心了。'],
    ['颜色很正，拍照好看。'],
    ['收纳袋有点紧，装回去要花点力气。', 4, '收纳前先压出空气会轻松很多，谢谢您的建议。'],
  ],
  5: [
    ['写起来很顺，纸张不洇，抄了半本了。'],
    ['孩子很喜欢，每天回家都要画一会儿。'],
    ['手感好，放在桌上就想用。'],
    ['学生价，品质对得起这个价格。'],
  ],
  6: [
    ['声音比预想的小，晚上开着也不吵。'],
    ['充一次电用了快一个星期，很省心。'],
    ['操作简单，老人也能用。'],
    ['做工精致，没有多余的按钮。'],
    ['说明书字太小了。', 4, '详情页里有放大的电子版，我们也会改进印刷。'],
  ],
}

const customers = [
  '小**鱼',
  '林**',
  '山里的风',
  'A**y',
  '王**梅',
  '早睡早起的阿哲',
  '豆**',
  '陈**生',
  '柚子茶不加糖',
]

const day = 24 * 3600 * 1000
const opened = Date.now()

export const reviews = ofAll<Review>(goods.flatMap(firstReviews))

/** The more a product has sold, the more has been said of it. */
function firstReviews(good: Good): Omit<Review, 'id'>[] {
  const top = categories.find(({ id, pid }) => !pid && isIn(good, id))!
  const texts = said[top.id]
  const count = good.id === 1 ? 23 : Math.min(Math.floor(good.sales / 400), 12)
  return Array.from({ length: count }, (_, place) => {
    const turn = good.id * 3 + place
    const [content, score = 5, reply_content = ''] = texts[turn % texts.length]
    return {
      proid: good.id,
      mid: 0,
      nickname: customers[turn % customers.length],
      headimg: faceOf(turn),
      score,
      createtime: timeText(new Date(opened - (place * 2.3 + (turn % 5)) * day)),
      content,
      content_pic:
        turn % 3
          ? ''
          : [good.pic, top.pic, 'plant.svg'].slice(0, (turn % 4) + 1).map((pic) => `/upload/${pic}`),
      ggname: Object.values(good.specs ?? {})
        .map((items) => items[turn % items.length])
        .join(','),
      reply_content,
    }
  })
}

/** The reviews of a product, or of all with 0, the newest first. */
export function reviewsOf(proid: number): Review[] {
  return reviews.rows
    .filter((review) => !proid || review.proid === proid)
    .sort((a, b) => b.createtime.localeCompare(a.createtime))
}

/** How many of a hundred were happy. */
export function happyPercent(reviews: Pick<ReviewRecord, 'score'>[]): number {
  const happy = reviews.filter(({ score }) => Number(score) > 3)
  return reviews.length ? Math.round((100 * happy.length) / reviews.length) : 100
}

/** Takes what a member has written of a product. */
export function addReview(ask: Ask, proid: number, ggname = ''): Review {
  return reviews.add({ ...readReview(ask), proid, ggname })
}

/** Stars, a text and pictures, with the one who sends them. */
export function readReview(ask: Ask): Omit<Review, 'id' | 'proid'> {
  const { id: mid, nickname, headimg } = memberOf(ask)
  const score = Number(ask.data.score)
  if (!Number.isInteger(score) || score < 1 || score > 5) refuse('请先打分')
  const content = String(ask.data.content ?? '').trim()
  const content_pic = [ask.data.content_pic ?? []].flat().map(String)
  if (content.length > 500) refuse('评价内容不能超过500字')
  if (content_pic.length > 5) refuse('最多上传5张图片')
  return { mid, nickname, headimg, score, createtime: timeText(), content, content_pic }
}
