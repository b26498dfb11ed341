import { same } from '@/app/values'
import { isAt, type Deeds } from '@/components/orders/line-orders/deeds'
import { trackLink } from '@/components/orders/order-parts/track-link'
import type { ErrandOrder } from '@/records/errand'

const states = ['待付款', '待接单', '配送中', '已完成', '已关闭']

export const errandState = ({ status }: ErrandOrder) => states.find((_, state) => same(state, status)) ?? ''

export const errandTabs: [st: string, label: string][] = [
  ['all', '全部'],
  ...states.slice(0, 4).map((label, st): [string, string] => [String(st), label]),
]

export function errandDeeds(order: ErrandOrder): Deeds {
  if (isAt(order, 0)) return ['close', 'pay']
  return [
    isAt(order, 1) && 'cancel',
    isAt(order, 3, 4) && 'remove',
    isAt(order, 2, 3) && { text: '查看配送', link: trackLink(order), primary: isAt(order, 2) },
  ]
}
