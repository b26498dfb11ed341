import type { KefuMessage } from '@/records/chat'
import type { Fields } from '../ask'
import type { Member } from '../members'
import { ofMember } from '../records'
import { hear, push } from '../socket'

type Message = KefuMessage & { id: number; bid: number }

const service = { uheadimg: '/upload/logo-tea.svg', isreply: 1, msgtype: 'text' }
const minutesAgo = (minutes: number) => Math.round(Date.now() / 1000) - minutes * 60

const history = Array.from({ length: 24 }, (_, place) => ({
  bid: 0,
  ...(place % 3 === 1 ? service : { isreply: 0, msgtype: 'text', uheadimg: service.uheadimg }),
  content: ['好的，谢谢！', '密封放阴凉处就好，开封后三个月内喝完。', '这款茶怎么保存？'][place % 3],
  createtime: minutesAgo(60 * (place + 1)),
}))

export const messages = ofMember<Message>(({ headimg }) =>
  history.map((message) => ({ ...message, headimg })),
)

const answers = ['您好，请稍等，我帮您看一下。', '已经为您登记，发货后会短信通知。', '还有什么可以帮您？']
let answered = 0

/** The service answers whoever writes. */
hear('tokefu', (member: Member, { bid, msgtype, content }: Fields) => {
  const say = (its: object, content: string, msgtype = 'text') =>
    messages.of(member).add({
      bid: Number(bid),
      mid: member.id,
      headimg: member.headimg,
      uheadimg: service.uheadimg,
      msgtype,
      content,
      createtime: minutesAgo(0),
      ...its,
    })
  push(member, 'tokefu', say({ isreply: 0 }, String(content), String(msgtype)))
  const text = msgtype === 'image' ? '图片收到了，稍等。' : answers[answered++ % answers.length]
  setTimeout(() => push(member, 'tokehu', { ...say({ isreply: 1 }, text), nickname: '客服小满' }), 1200)
})
