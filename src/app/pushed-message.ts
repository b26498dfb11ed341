import { reactive } from 'vue'
import type { KefuMessage } from '@/records/chat'
import { isAsking } from './dialogs'
import { globalData } from './global-data'
import type { SocketMessage } from './open-page'
import { isSet, same } from './values'

/** The banner over the page: 0 as at the start, 1 shown, 2 leaving. */
export const pushed = reactive({ popmsg: 0, logo: '', title: '', desc: '', tourl: '' })

/** In seconds. */
const longEnough = 6
let timer: ReturnType<typeof setInterval>

/** What stands for a chat message that is no text. */
const kinds: Record<string, string | undefined> = { image: '[图片]', miniprogrampage: '[小程序]' }

/** A chat message in one line. The service may have written HTML. */
export function chatWords({ msgtype = '', content = '', isreply }: Partial<KefuMessage>): string {
  return kinds[msgtype] ?? (isSet(isreply) ? content.replace(/<\/?[a-z][^<>]*>/gi, '') : content)
}

/** What somebody has written themselves comes back to all their phones, and is no news there. */
const isOwn = ({ type, data }: SocketMessage) =>
  isSet(globalData.mid) && same({ tokefu: data?.mid, tokehu: data?.umid }[type], globalData.mid)

/** A chat leads to the member's own conversation, or to that of the customer whom the staff are there for. */
function chatLink({ type, data }: SocketMessage): string {
  if (!['tokefu', 'tokehu'].includes(type)) return ''
  if (isSet(data.mid) && !same(data.mid, globalData.mid)) return `/admin/kefu/message?mid=${data.mid}`
  return type === 'tokehu' ? `/pagesB/kefu/index?bid=${data.bid ?? 0}` : ''
}

export function showMessage(message: SocketMessage) {
  if (isOwn(message)) return
  const { type, data = {} } = message
  // A chat message names both sides, with their pictures; the member's service answers as the second.
  const isService = type === 'tokehu'
  const sender = isService ? data.uheadimg : data.headimg
  const name = (isService && data.unickname) || data.nickname
  Object.assign(pushed, {
    popmsg: 1,
    logo: data.logo ?? sender ?? '',
    title: data.title ?? name ?? globalData.initdata.name ?? '新消息',
    desc: data.desc ?? chatWords(data),
    tourl: data.tourl ?? data.url ?? chatLink({ type, data }),
  })
  clearInterval(timer)
  let left = longEnough
  // A question lies over it until it is answered.
  timer = setInterval(() => !isAsking() && !--left && hideMessage(), 1000)
}

export function hideMessage() {
  clearInterval(timer)
  pushed.popmsg = 2
}
