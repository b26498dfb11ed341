/*
 * Answers the requests with which members read and change their personal details. The details lie
 * in two places, the shared `Member` record and a profile record per member: `shown` joins them
 * for reading and `setfield` parts them again for writing.
 */
import { memberOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { members, removeMember, type Member } from '../members'
import { oneOfMember } from '../records'

const profiles = oneOfMember(() => ({
  realname: '',
  sex: 0,
  birthday: '',
  is_receive_finance_sms: 0,
  is_receive_finance_tmpl: 1,
}))

const shown = (member: Member) => {
  const { id, nickname, headimg, tel } = member
  // The profile comes last, so its value wins where both have a field of the same name.
  return { id, nickname, headimg, tel, ...profiles.of(member) }
}

export function set(ask: Ask): AnswerOf<'ApiMy/set'> {
  return { status: 1, userinfo: { ...shown(memberOf(ask)), set_receive_notice: 1 }, member_edit_switch: 1 }
}

const named = ({ data }: Ask) => members.find(({ id }) => id === Number(data.mid))

export function teamMemberinfo(ask: Ask): AnswerOf<'ApiMy/teamMemberinfo'> {
  memberOf(ask)
  return { status: 1, userinfo: shown(named(ask) ?? refuse('会员不存在')) }
}

/** One's own fields, or those of a member of the team. */
export const setfield: Endpoint = {
  get: (ask) => ({ status: 1, data: shown(named(ask) ?? memberOf(ask)) }),
  post(ask) {
    const member = named(ask) ?? memberOf(ask)
    // `mid` only picks the member and is never stored. `nickname` and `headimg` go to the `Member`
    // itself, where other code reads them; every other field lands in the profile.
    for (const [field, value] of Object.entries(ask.data as Fields)) {
      if (field === 'mid') continue
      const isOwn = field === 'nickname' || field === 'headimg'
      Object.assign(isOwn ? member : profiles.of(member), { [field]: value })
    }
    return { status: 1, msg: '修改成功' }
  },
}

export function setFinanceNoticeSwitch(ask: Ask) {
  const { field, value } = ask.data
  // A `field` of "sms" sets `is_receive_finance_sms`.
  Object.assign(profiles.of(ask), { [`is_receive_finance_${field}`]: value })
  return { status: 1, msg: '已保存' }
}

export function delaccount(ask: Ask) {
  removeMember(memberOf(ask))
  return { status: 1, msg: '账号已注销', mid: 0 }
}
