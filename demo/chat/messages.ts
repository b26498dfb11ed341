import type { KefuMessage } from '@/records/chat'
import type { Fields } from '../ask'
import { sellerOf } from '../merchants/merchants'
import { members, memberWith, type Member } from '../members'
import { ofMember } from '../records'
import { hear, push, pushToStaff } from '../socket'
import type { Staff } from '../staff/staff'
import { now } from '../texts'

/** What a member and the service of a merchant have written; `uid` names the staff who have answered themselves. */
type Message = KefuMessage & {
  id: number
  bid: number
  createtime: number
  uid?: number
  unread?: boolean
  /** The demo says it by itself: whoever has written still waits for the staff. */
  isAutomatic?: boolean
}

const service = (bid = 0) => ({ bid, uheadimg: sellerOf(bid).logo, isreply: 1, msgtype: 'text' })
const minutesAgo = (minutes: number) => now() - minutes * 60

/** What each was asked, answered and said in the end, the newest first; one a day. */
const talks = [
  ['这款茶怎么保存？', '密封放阴凉处就好，开封后三个月内喝完。', '好的，谢谢！'],
  ['马克杯能放进洗碗机吗？', '可以的，也能进微波炉。', '太好了'],
  ['周末发货吗？', '周末照常发货，一般 48 小时内寄出。', '收到'],
  ['绿植在路上会不会闷坏？', '纸箱有透气孔，收到时坏了包赔。', '那我放心了'],
  ['四件套有一米五床的吗？', '有的，下单时在规格里选就好。', '看到了，谢谢'],
  ['可以开发票吗？', '可以，提交订单前点“发票”填写抬头。', '明白'],
  ['积分怎么用？', '结算时打开积分抵扣，总价会跟着变。', '原来在这里'],
  ['到店自提要带什么？', '出示订单里的核销码就可以。', '好的'],
]
const history = talks.flatMap((talk, days) =>
  talk.toReversed().map((content, place) => ({
    ...service(),
    isreply: place === 1 ? 1 : 0,
    content,
    createtime: minutesAgo((days + 1) * 24 * 60 + place * 6),
  })),
)

export const messages = ofMember<Message>(({ headimg, id }) =>
  history.map((message) => ({ ...message, headimg, mid: id })),
)

/** Somebody waits for an answer already. */
export function welcomeAsker() {
  const asker = memberWith('13800000002')
  if (messages.of(asker).rows.length > history.length) return
  say(asker, { bid: 0, isreply: 0, content: '昨天买的茶具少了一只杯子，能补发吗？', unread: true })
}

function say(member: Member, its: Partial<Message>) {
  const { id: mid, headimg } = member
  const common = { content: '', ...service(its.bid), mid, headimg, createtime: minutesAgo(0) }
  return messages.of(member).add({ ...common, ...its })
}

/** Every phone on which the conversation may be open hears of a message, that of its writer too. */
function tell(member: Member, type: string, message: Message) {
  const told = { ...message, nickname: type === 'tokefu' ? member.nickname : '客服小满' }
  push(member, type, told)
  if (message.isAutomatic) return
  pushToStaff(({ bid, rights }) => bid === message.bid && rights.includes('zixun'), type, told)
}

const answers = ['您好，请稍等，我帮您看一下。', '已经为您登记，发货后会短信通知。', '还有什么可以帮您？']
let answered = 0

/** The demo answers whoever writes, until staff have taken the conversation over. */
hear('tokefu', (member: Member, { bid, msgtype, content }: Fields) => {
  const its = { bid: Number(bid) || 0, isreply: 0, msgtype: String(msgtype), content: String(content) }
  tell(member, 'tokefu', say(member, { ...its, unread: true }))
  const isTakenOver = () => messages.of(member).rows.some(({ bid, uid }) => bid === its.bid && uid)
  if (isTakenOver()) return
  const text = msgtype === 'image' ? '图片收到了，稍等。' : answers[answered++ % answers.length]
  setTimeout(
    () =>
      isTakenOver() ||
      tell(member, 'tokehu', say(member, { bid: its.bid, content: text, isAutomatic: true })),
    1200,
  )
})

hear('tokehu', (sender: Member, { mid, msgtype, content }: Fields, { staff }) => {
  const member = customerOf(mid)
  if (!staff?.rights.includes('zixun') || !member) return
  const { bid, id: uid } = staff
  const its = { bid, uid, umid: sender.id, msgtype: String(msgtype), content: String(content) }
  markRead(staff, member)
  tell(member, 'tokehu', say(member, its))
})

export const customerOf = (mid: unknown) => members.find(({ id }) => id === Number(mid))

export const conversation = ({ bid }: Staff, member: Member) =>
  messages.of(member).rows.filter((message) => message.bid === bid)

export function markRead(staff: Staff, member: Member) {
  for (const message of conversation(staff, member)) message.unread = false
}
