import { memberOf, pageOf, refuse, type Ask } from '../ask'
import { timeText } from '../texts'
import { goodWith, productRow } from './product'
import { reviewRow, reviews, reviewsOf } from './reviews'

export function commentlist(ask: Ask) {
  const { data } = ask
  const rows = pageOf(reviewsOf(Number(data.proid) || 0), ask)
  return { status: 1, data: rows.map(reviewRow), addcommentbtn: 1 }
}

/** The product with the member's own review of it; with a score it takes the review. */
export function productComment(ask: Ask) {
  const { id: mid, nickname, headimg } = memberOf(ask)
  const { data } = ask
  const good = goodWith(data.proid) ?? refuse('商品不存在')
  const own = reviews.find((review) => review.mid === mid && review.proid === good.id)
  if (data.score === undefined) {
    return { status: 1, product: productRow(good), comment: own ? reviewRow(own) : '' }
  }
  if (own) refuse('您已经评价过该商品')
  const score = Number(data.score)
  if (!Number.isInteger(score) || score < 1 || score > 5) refuse('请先打分')
  const content = String(data.content ?? '').trim()
  const content_pic = [data.content_pic ?? []].flat().map(String)
  if (content.length > 500) refuse('评价内容不能超过500字')
  if (content_pic.length > 5) refuse('最多上传5张图片')
  reviews.push({
    id: 10_000 + reviews.length,
    proid: good.id,
    mid,
    nickname,
    headimg,
    score,
    createtime: timeText(),
    content,
    content_pic,
    ggname: '',
    reply_content: '',
  })
  return { status: 1, msg: '评价成功' }
}
