import type { Ask } from '../ask'
import { teamOrders } from '../commission/team'
import type { Member } from '../members'

/** What has come out of the reviews, by the order's id. */
export const reviews = new Map<number, number>()

/** What the team of a member has handed over for review: in the demo all that can be. */
export const handedTo = (owner: Ask | Member) =>
  teamOrders(owner)
    .filter(({ order }) => 'transfer_order_parent_check' in order)
    .map(({ order, mate }) => ({
      ...order,
      nickname: mate.member.nickname,
      procount: order.prolist.reduce((sum, { num }) => sum + num, 0),
      check_status: reviews.get(order.id) ?? 0,
    }))
