import { reactive } from 'vue'
import { globalData } from './global-data'
import type { SocketMessage } from './open-page'

/** The banner over the page: 0 as at the start, 1 shown, 2 leaving. */
export const pushed = reactive({ popmsg: 0, logo: '', title: '', desc: '', tourl: '' })

const longEnough = 6000
let timer: ReturnType<typeof setTimeout>

export function showMessage({ type, data = {} }: SocketMessage) {
  const isPicture = data.msgtype === 'image'
  Object.assign(pushed, {
    popmsg: 1,
    logo: data.logo ?? data.headimg ?? '',
    title: data.title ?? data.nickname ?? globalData.initdata.name ?? '新消息',
    desc: data.desc ?? (isPicture ? '[图片]' : (data.content ?? '')),
    tourl: data.tourl ?? data.url ?? (type === 'tokehu' ? `/pagesB/kefu/index?bid=${data.bid ?? 0}` : ''),
  })
  clearTimeout(timer)
  timer = setTimeout(hideMessage, longEnough)
}

export function hideMessage() {
  clearTimeout(timer)
  pushed.popmsg = 2
}
