import type { Ask, Fields } from '../ask'
import { teamOrders } from '../commission/team'
import { lineOrdersOf } from './line-orders'
import { orders } from './orders'

/** What travels under this number: of the member who asks, or of their team. */
export function sentAs(ask: Ask, number: string): Fields | undefined {
  const ofTeam = teamOrders(ask).map(({ order }) => order)
  const all: Fields[] = [...orders.of(ask).rows, ...lineOrdersOf(ask), ...ofTeam]
  return all.find(({ express_no, express_content }) => `${express_no}${express_content}`.includes(number))
}
