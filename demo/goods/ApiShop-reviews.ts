import { memberOf, pageOf, refuse, type Ask, type Endpoint } from '../ask'
import { timeText } from '../texts'
import { goodWith, productRow } from './product'
import { reviews, reviewsOf } from './reviews'

export function commentlist(ask: Ask) {
  return { status: 1, data: pageOf(reviewsOf(Number(ask.data.proid) || 0), ask), addcommentbtn: 1 }
}

/** The product and the member's own review of it. */
export const productComment: Endpoint = {
  get(ask) {
    const good = goodWith(ask.data.proid) ?? refuse('商品不存在')
    return { status: 1, product: productRow(good), comment: ownReview(ask) ?? '' }
  },
  post(ask) {
    const { id: mid, nickname, headimg } = memberOf(ask)
    const { data } = ask
    const good = goodWith(data.proid) ?? refuse('商品不存在')
    if (ownReview(ask)) refuse('您已经评价过该商品')
    const score = Number(data.score)
    if (!Number.isInteger(score) || score < 1 || score > 5) refuse('请先打分')
    const content = String(data.content ?? '').trim()
    const content_pic = [data.content_pic ?? []].flat().map(String)
    if (content.length > 500) refuse('评价内容不能超过500字')
    if (content_pic.length > 5) refuse('最多上传5张图片')
    reviews.add({
      proid: good.id,
      mid,
      nickname,
      headimg,
      score,
      createtime: timeText(),
      content,
      content_pic,
    })
    return { status: 1, msg: '评价成功' }
  },
}

function ownReview(ask: Ask) {
  const { id } = memberOf(ask)
  return reviews.rows.find(({ mid, proid }) => mid === id && proid === Number(ask.data.proid))
}
