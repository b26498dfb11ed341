import { memberOf, oneOf, refuse, type Ask } from '../ask'
import { isAtWork } from '../field-work/jobs'
import { members, memberWith, type Member } from '../members'
import { allOrders } from '../orders/all-orders'
import { oneOfMember } from '../records'
import { bookings } from '../restaurant/bookings'
import { dayText, timeText } from '../texts'
import { allPayments } from '../till/payments'
import { isTheirs, staffOf, type Workplace } from './staff'

const people = [
  { realname: '林晓夏', sex: 2, province: '浙江省', city: '杭州市' },
  { realname: '周一鸣', sex: 1, province: '浙江省', city: '绍兴市' },
  { realname: '', sex: 0, province: '', city: '' },
  { realname: '欧阳明月', sex: 2, province: '', city: '苏州市' },
]

/** What the staff know of a member beside what that member's own pages tell. */
const notes = oneOfMember(({ id, firstTel, joined }) => ({
  ...people[id % people.length],
  remark: id % 5 === 2 ? '对花生过敏，送货前请先打电话' : '',
  createtime: regulars.includes(firstTel)
    ? `${dayText(-20 * id)} 10:24`
    : timeText(new Date(joined * 1000)).slice(0, 16),
}))

/** They have bought before, also where nobody has opened the demo's app yet. */
const regulars = Array.from({ length: 14 }, (_, place) => `138000000${String(place + 2).padStart(2, '0')}`)

export const noteOf = (member: Member) => notes.of(member)

function allMembers(): Member[] {
  regulars.forEach((tel) => memberWith(tel))
  return members.toReversed()
}

/** The members whom somebody at work knows: the operator's staff all, those of a merchant its customers. */
export function membersOf(own: Workplace): Member[] {
  if (!own.bid) return allMembers()
  const served = [
    ...allOrders().map(({ member, order }) => ({ member, bid: order.bid })),
    ...allPayments().map(({ member, payment }) => ({ member, bid: payment.bid })),
    ...bookings.entries.flatMap(([member, { rows }]) => rows.map(({ bid }) => ({ member, bid }))),
  ]
  const customers = new Set(served.filter((one) => isTheirs(own, one)).map(({ member }) => member))
  return allMembers().filter((member) => customers.has(member))
}

/** The member whom the staff have named; both those who look after members and those who enter orders may. */
export const namedMember = (ask: Ask, id: unknown): Member => oneOf(membersOf(staffOf(ask)), id, '会员不存在')

/** Whom somebody may look up: staff of the back office those whom they look after, service staff everybody. */
export function membersKnownTo(ask: Ask): Member[] {
  const { staff } = ask.session
  if (staff?.rights.includes('member')) return membersOf(staff)
  return isAtWork(memberOf(ask), 'staff') ? allMembers() : refuse('您没有查看会员的权限')
}
