import { isAt, type Deeds } from '@/components/orders/line-orders/deeds'
import { trackLink } from '@/components/orders/order-parts/track-link'
import type { ErrandOrder } from '@/records/errand'

export const errandTabs = { 0: '待付款', 1: '待接单', 2: '配送中', 3: '已完成' }
const states: Record<string, string> = { ...errandTabs, 4: '已关闭' }

export const errandState = ({ status }: ErrandOrder) => states[String(status)] ?? ''

export function errandDeeds(order: ErrandOrder): Deeds {
  if (isAt(order, 0)) return ['close', 'pay']
  return [
    isAt(order, 1) && 'cancel',
    isAt(order, 3, 4) && 'remove',
    isAt(order, 2, 3) && { text: '查看配送', link: trackLink(order), primary: isAt(order, 2) },
  ]
}
