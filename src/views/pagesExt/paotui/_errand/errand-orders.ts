import type { Deeds } from '@/components/orders/line-orders/deeds'
import { isAt, wordAt } from '@/components/orders/order-state'
import { trackLink } from '@/components/orders/order-parts/track-link'
import type { ErrandOrder } from '@/records/errand'

export const errandTabs = { 0: '待付款', 1: '待接单', 2: '配送中', 3: '已完成' }

export const errandState = (order: ErrandOrder) =>
  wordAt(order, { unpaid: '待付款', paid: '待接单', underway: '配送中', done: '已完成', closed: '已关闭' })

export function errandDeeds(order: ErrandOrder): Deeds {
  if (isAt(order, 'unpaid')) return ['close', 'pay']
  return [
    isAt(order, 'paid') && 'cancel',
    isAt(order, 'done', 'closed') && 'remove',
    isAt(order, 'underway', 'done') && {
      text: '查看配送',
      link: trackLink(order),
      primary: isAt(order, 'underway'),
    },
  ]
}
