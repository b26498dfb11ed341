/*
 * Keeps a list of friends for each member and lets members find and add each other. The list holds
 * the member objects themselves, so comparisons go by identity and a changed nickname shows at
 * once. Answers pass on only a few fields of a member.
 */
import { teamOf } from '../commission/team'
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { members, type Member } from '../members'
import { oneOfMember } from '../records'
import { inDays, timeText } from '../texts'

/** Each begins with two of those whom they have brought. */
const friends = oneOfMember((owner) => ({
  all: teamOf(owner)
    .slice(0, 2)
    .map(({ member }) => member),
}))

const shown = ({ id, nickname, headimg, tel }: Member) => ({ id, nickname, headimg, tel })
/**
 * Searches nickname and phone number as one text. An empty keyword matches everybody, which suits
 * the own list; `search` has to rule it out first.
 */
const matching = (ask: Ask) => (member: Member) =>
  `${member.nickname} ${member.tel}`.includes(ask.data.keyword ?? '')

export function index(ask: Ask): AnswerOf<'ApiFriend/index'> {
  return { status: 1, datalist: pageOf(friends.of(ask).all.filter(matching(ask)).map(shown), ask) }
}

/** Nobody is shown to who doesn't look for them. */
export function search(ask: Ask): AnswerOf<'ApiFriend/search'> {
  const self = memberOf(ask)
  const found = ask.data.keyword ? members.filter((one) => one !== self).filter(matching(ask)) : []
  return { status: 1, datalist: pageOf(found.map(shown), ask) }
}

export const add: Endpoint = {
  get: (ask): AnswerOf<'ApiFriend/add'> => ({
    status: 1,
    data: { tel: members.find(({ id }) => id === Number(ask.data.mid))?.tel ?? '' },
  }),
  post(ask) {
    const found = members.find(({ tel }) => tel === ask.data.tel) ?? refuse('没有找到这位会员')
    if (found === memberOf(ask)) refuse('不能添加自己')
    const own = friends.of(ask)
    // A friend who is already there keeps their place, a new one goes to the front, and the answer
    // is the same.
    if (!own.all.includes(found)) own.all.unshift(found)
    return { status: 1, msg: '已添加' }
  },
}

export function transferlog(ask: Ask) {
  // Made up from the friends on each call, without any transfer behind it: the first is dated
  // yesterday with -20, the third three days back with -36.
  const rows = friends.of(ask).all.map(({ nickname }, place) => ({
    id: place + 1,
    remark: `转给${nickname}`,
    createtime: timeText(inDays(-(place + 1))),
    money: -20 - place * 8,
  }))
  return { status: 1, datalist: pageOf(rows, ask) }
}
