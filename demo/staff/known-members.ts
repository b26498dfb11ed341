import { oneOf, type Ask } from '../ask'
import { members, memberWith, type Member } from '../members'
import { oneOfMember } from '../records'
import { dayText } from '../texts'
import { staffOf } from './staff'

const people = [
  { realname: '林晓夏', sex: 2, province: '浙江省', city: '杭州市' },
  { realname: '周一鸣', sex: 1, province: '浙江省', city: '绍兴市' },
  { realname: '', sex: 0, province: '', city: '' },
  { realname: '欧阳明月', sex: 2, province: '', city: '苏州市' },
]

/** What the staff know of a member beside what that member's own pages tell. */
const notes = oneOfMember(({ id }) => ({
  ...people[id % people.length],
  remark: id % 5 === 2 ? '对花生过敏，送货前请先打电话' : '',
  createtime: `${dayText(-20 * id)} 10:24`,
}))

/** They have bought before, also where nobody has opened the demo's app yet. */
const regulars = Array.from({ length: 14 }, (_, place) => `138000000${String(place + 2).padStart(2, '0')}`)

export const noteOf = (member: Member) => notes.of(member)

export function allMembers(): Member[] {
  regulars.forEach((tel) => memberWith(tel))
  return members.toReversed()
}

/** The member whom the staff have named; both those who look after members and those who enter orders may. */
export function namedMember(ask: Ask, id: unknown): Member {
  staffOf(ask)
  return oneOf(allMembers(), id, '会员不存在')
}
