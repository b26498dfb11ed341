/*
 * Gives errand orders their state words, tabs and the deeds open to the customer in each state.
 */
import type { Deeds } from '@/components/orders/line-orders/deeds'
import { customerWords, isAt, tabsOf, wordAt } from '@/components/orders/order-state'
import { trackLink } from '@/components/orders/order-parts/track-link'
import type { ErrandOrder } from '@/records/errand'

/**
 * The two words replace the general ones because they follow the spread.
 */
const words = { ...customerWords, paid: '待接单', underway: '配送中' }

export const errandTabs = tabsOf(words, 'unpaid', 'paid', 'underway', 'done')

export const errandState = (order: ErrandOrder) => wordAt(order, words)

export function errandDeeds(order: ErrandOrder): Deeds {
  if (isAt(order, 'unpaid')) return ['close', 'pay']
  // Conditions that fail leave `false` in the list; a finished order offers both removal and
  // tracking.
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
