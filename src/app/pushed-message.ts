import { reactive } from 'vue'
import { globalData } from './global-data'
import type { SocketMessage } from './open-page'

/** The banner over the page: 0 as at the start, 1 shown, 2 leaving. */
export const pushed = reactive({ popmsg: 0, logo: '', title: '', desc: '', tourl: '' })

const longEnough = 6000
let timer: ReturnType<typeof setTimeout>

/** What stands for a chat message that is no text. */
const kinds: Record<string, string | undefined> = { image: '[图片]', miniprogrampage: '[小程序]' }

export function showMessage({ type, data }: SocketMessage) {
  data ??= {}
  // A chat message carries the pictures of both sides; the member's service answers with the second.
  const sender = type === 'tokehu' ? data.uheadimg : data.headimg
  Object.assign(pushed, {
    popmsg: 1,
    logo: data.logo ?? sender ?? '',
    title: data.title ?? data.nickname ?? globalData.initdata.name ?? '新消息',
    desc: data.desc ?? kinds[data.msgtype] ?? data.content ?? '',
    tourl: data.tourl ?? data.url ?? (type === 'tokehu' ? `/pagesB/kefu/index?bid=${data.bid ?? 0}` : ''),
  })
  clearTimeout(timer)
  timer = setTimeout(hideMessage, longEnough)
}

export function hideMessage() {
  clearTimeout(timer)
  pushed.popmsg = 2
}
