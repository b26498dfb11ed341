/*
 * Finds members to pick from and answers a fixed notice about the next level. Both lists stop at
 * 20 rows and pass through rowOf, so a phone number can be searched for but isn't sent.
 */
import { memberOf, type AnswerOf, type Ask } from '../ask'
import { members, type Member } from '../members'

/** Members that an order can be placed for. */
const rowOf = ({ id, nickname, headimg }: Member) => ({ id, nickname, headimg })

export function memberSearch(ask: Ask): AnswerOf<'ApiShop/memberSearch'> {
  memberOf(ask)
  return { status: 1, memberList: members.slice(0, 20).map(rowOf) }
}

export function getTeamMemberList(ask: Ask): AnswerOf<'ApiShop/getTeamMemberList'> {
  memberOf(ask)
  const { tmid } = ask.data
  // Part of an id, nickname or phone number is enough.
  const found = members.filter(({ id, nickname, tel }) =>
    [String(id), nickname, tel].some((text) => text.includes(tmid)),
  )
  return { status: 1, data: found.slice(0, 20).map(rowOf) }
}

export function getmemberuplvinfo(ask: Ask): AnswerOf<'ApiShop/getmemberuplvinfo'> {
  memberOf(ask)
  return { status: 1, info: { levelname: '银卡会员', content: '再消费 320 元升为金卡会员' } }
}
