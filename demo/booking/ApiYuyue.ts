import { pageOf, type Ask, type Endpoint } from '../ask'
import { reviewsOf } from '../goods/reviews'
import { endpoints } from './orders'

export const { orderlist, orderdetail, closeOrder, delOrder } = endpoints

export const comment: Endpoint = {
  get(ask) {
    const { og: order, ...answer } = endpoints.comment.get(ask)
    return { ...answer, order }
  },
  post: endpoints.comment.post,
}

export function commentlist(ask: Ask) {
  return { status: 1, data: pageOf(reviewsOf(Number(ask.data.proid)), ask) }
}
