import { memberOf, refuse, type Ask } from '../ask'
import { levelOf, levels } from '../member/levels'
import { memberWith, type Member } from '../members'
import { oneOfMember } from '../records'
import type { Order } from '../orders/order'
import { orders } from '../orders/orders'
import { isSince } from '../orders/promises'

/** A member whom somebody has brought, or whom one of those has brought. */
export interface Teammate {
  member: Member
  /** Who has brought them. */
  pid: number
}

const names = [
  ['小鱼', '木木', '阿宽', '一位名字特别长、总在周末带着孩子来买面包的老顾客', '陈阿姨', '向北', 'Lily', '老周', '青团', '南瓜'],
  ['石头', '橙子', '小满', '大山'],
  ['豆豆', '阿七', '云朵'],
] // prettier-ignore

/** Everybody in the demo has brought others: ten of them, who have brought four, who have brought three. */
const samples = oneOfMember((owner) => {
  const team: Teammate[] = []
  let above = [owner.id]
  for (const ofDepth of names) {
    const added = ofDepth.map((nickname, place) => {
      const number = `${String(owner.id).padStart(4, '0')}${String(team.length + place).padStart(3, '0')}`
      const member = Object.assign(memberWith(`1990${number}`), { nickname, isExtra: true })
      levelOf.of(member).levelid = levels[place % levels.length].id
      // Before they bought what they have bought.
      member.joined -= (place + 8) * 40 * 3600
      return { member, pid: above[place % above.length] }
    })
    team.push(...added)
    above = added.slice(0, 2).map(({ member }) => member.id)
  }
  return team
})

/** Who has come by an invitation meanwhile, the newest first. */
const arrived = oneOfMember((): Teammate[] => [])

/** A new member belongs to whoever has invited them, and to those above. */
export function joinTeam(member: Member, inviter: Member) {
  member.inviter = inviter
  const mate = { member, pid: inviter.id }
  for (let above: Member | undefined = inviter; above; above = above.inviter) arrived.of(above).unshift(mate)
}

/** What a teammate has bought since they came. */
export const ordersSince = ({ member }: Teammate) =>
  orders.of(member).rows.filter((order) => isSince(order, member))

export const teamOf = (owner: Ask | Member) => [...arrived.of(owner), ...samples.of(owner)]

export function teammateWith(owner: Ask | Member, id: unknown): Teammate {
  return teamOf(owner).find(({ member }) => member.id === Number(id)) ?? refuse('该会员不在您的团队中')
}

/** Those below a member, each depth by itself. */
export function depthsBelow(owner: Ask | Member, top: number): Teammate[][] {
  const team = teamOf(owner)
  const depths: Teammate[][] = []
  for (let above = [top]; depths.length < 3; above = depths.at(-1)!.map(({ member }) => member.id))
    depths.push(team.filter(({ pid }) => above.includes(pid)))
  return depths
}

/** What those have bought from whom the member earns: some of the samples, and all whom they have brought meanwhile. */
export function teamOrders(owner: Ask | Member) {
  const { id } = 'session' in owner ? memberOf(owner) : owner
  const brought = arrived.of(owner).filter(({ pid }) => pid === id)
  return [...brought, ...samples.of(owner).slice(0, 3)]
    .flatMap((mate) => ordersSince(mate).map((order) => ({ mate, order })))
    .toSorted((a, b) => b.order.createtime.localeCompare(a.order.createtime))
}

/** An order that the member may look at though somebody of the team has placed it. */
export function teamOrderWith(owner: Member, id: unknown): Order | undefined {
  if (orders.of(owner).rows.some((order) => order.id === Number(id))) return undefined
  return teamOrders(owner).find(({ order }) => order.id === Number(id))?.order
}
