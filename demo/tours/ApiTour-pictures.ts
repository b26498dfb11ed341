/*
 * Keeps the pictures that are added to a tour order, apart from its album, which is only read
 * here. Each request finds its order through namedOrder and changes the pics on it directly.
 */
import { refuse, type AnswerOf, type Ask, type Fields } from '../ask'
import { namedOrder } from '../orders/line-orders'

const most = 9

const orderOf = (ask: Ask) => namedOrder(ask, 'tour')

export function lookupimg(ask: Ask): AnswerOf<'ApiTour/lookupimg'> {
  const { pics } = orderOf(ask)
  return { status: 1, pics, can_add: pics.length < most ? 1 : 0, can_del: pics.length ? 1 : 0 }
}

export const lookalbum = (ask: Ask): AnswerOf<'ApiTour/lookalbum'> => ({
  status: 1,
  pics: orderOf(ask).album,
})

export function upimg(ask: Ask) {
  const order = orderOf(ask)
  const added = (ask.data.pics as string[]).map((img) => ({ img }))
  // The whole batch is refused before anything is stored: with 7 pictures there, 2 more fit, but 3
  // don't.
  if (order.pics.length + added.length > most) refuse(`最多上传${most}张图片`)
  order.pics.push(...added)
  return { status: 1, msg: '上传成功' }
}

export function delimg(ask: Ask) {
  const order = orderOf(ask)
  order.pics = order.pics.filter(({ img }: Fields) => img !== ask.data.img)
  return { status: 1, msg: '删除成功' }
}

export function delallimg(ask: Ask) {
  orderOf(ask).pics = []
  return { status: 1, msg: '删除成功' }
}
