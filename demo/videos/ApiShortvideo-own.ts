/*
 * Lets members list, delete and upload videos of their own.
 */
import { memberOf, oneOf, pageOf, type Ask, type Endpoint } from '../ask'
import { ownVideos, publish, rules, videoRow, videos } from './videos'

export function myupload(ask: Ask) {
  const { keyword = '' } = ask.data
  const found = ownVideos(ask).filter(({ name }) => name.includes(keyword))
  return { status: 1, datalist: pageOf(found.map(videoRow), ask) }
}

export function myuploaddel(ask: Ask) {
  // Looked up among the member's own rows, so the id that reaches remove is one of theirs.
  const own = oneOf(ownVideos(ask), ask.data.id, '视频不存在')
  videos.remove(own.id)
  return { status: 1, msg: '删除成功' }
}

export const uploadvideo: Endpoint = {
  get(ask) {
    memberOf(ask)
    return { status: 1, ...rules }
  },
  post(ask) {
    const { id: mid } = memberOf(ask)
    // publish copies single fields from the form, so `mid` and `status` come from here alone.
    publish(ask.data, { mid, bid: Number(ask.data.bid) || 0, status: 0 })
    return { status: 1, msg: '发布成功，请等待审核' }
  },
}
