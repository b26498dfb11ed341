import { teamOrders } from '../commission/team'
import type { Member } from '../members'
import { oneOfMember } from '../records'
import { push } from '../socket'
import { orderLink } from './line-orders'
import type { Order } from './order'

interface HandedOver {
  member: Member
  order: Order
}

/** What has come out of the reviews, by the order's id. */
const reviews = new Map<number, number>()

/** What members have handed over to whoever has brought them. */
const waiting = oneOfMember((): HandedOver[] => [])

/** Whether anybody has asked a member for a review. */
export const hasReviews = (owner: Member) => waiting.of(owner).length > 0

/** The same, with those of the samples that could be. */
export const handedTo = (owner: Member): HandedOver[] => [
  ...waiting.of(owner),
  ...teamOrders(owner)
    .filter(({ order }) => 'transfer_order_parent_check' in order)
    .map(({ order, mate: { member } }) => ({ member, order })),
]

export const shown = ({ member, order }: HandedOver) => ({
  ...order,
  nickname: member.nickname,
  procount: order.prolist.reduce((sum, { num }) => sum + num, 0),
  check_status: reviews.get(order.id) ?? 0,
})

/** The member's superior decides about it; for whom nobody has brought the demo does. */
export function handOver(member: Member, order: Order) {
  const { inviter } = member
  if (!inviter) return void setTimeout(() => decide({ member, order }, 1), 3000).unref()
  waiting.of(inviter).unshift({ member, order })
  const tourl = '/pagesC/transferorderparent/orderlist'
  push(inviter, 'notice', { title: '有订单待您审核', desc: member.nickname, tourl })
}

/** `status` 1: it may go on, 2: it may not. */
export function decide({ member, order }: HandedOver, status: number) {
  reviews.set(order.id, status)
  const title = status === 1 ? '您的订单已通过上级审核' : '您的订单被上级驳回'
  push(member, 'notice', { title, desc: order.prolist[0]?.name, tourl: orderLink('shop', order) })
}
