import { pageOf, type Ask, type Endpoint } from '../ask'
import { reviewsOf } from '../goods/reviews'
import { lineOrders } from '../orders/line-orders'

const { endpoints } = lineOrders({
  name: 'yuyue',
  folder: '/activity/yuyue',
  samples: () => [
    {
      bid: 0,
      status: 3,
      proid: 3,
      proname: '上门茶席布置',
      propic: '/upload/teapot.svg',
      ggname: '两小时',
      product_price: '168.00',
      totalprice: '168.00',
    },
  ],
})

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
