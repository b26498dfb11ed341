/*
 * Lets staff list, delete and upload the short videos of their merchant. `videosFor` sets the
 * bounds for listing and deleting: videos without a member and with the `bid` of the staff.
 * Uploads pass `mid` 0 and that same `bid` to `publish`, matching what the filter looks for.
 */
import { isAsked, oneOf, pageOf, type Ask, type Endpoint } from '../ask'
import { staffOf } from '../staff/staff'
import { publish, rules, videoRow, videos } from '../videos/videos'

/** What the merchant has published, not its customers. */
function videosFor(ask: Ask) {
  const { bid } = staffOf(ask, 'product')
  return videos.rows.filter((video) => !video.mid && video.bid === bid)
}

export function myupload(ask: Ask) {
  const own = videosFor(ask)
  // `isAsked` narrows the page alone; the counts are taken from `own` and don't change with the
  // request's filter.
  const found = own.filter(({ name, status }) => isAsked(ask, status, name))
  const countOf = (st: number) => own.filter(({ status }) => status === st).length
  return {
    status: 1,
    datalist: pageOf(found.map(videoRow), ask),
    countall: own.length,
    count0: countOf(0),
    count1: countOf(1),
  }
}

export function myuploaddel(ask: Ask) {
  // Searching the merchant's own videos makes another merchant's id fail just like an unknown one,
  // before anything is removed.
  const own = oneOf(videosFor(ask), ask.data.id, '视频不存在')
  videos.remove(own.id)
  return { status: 1, msg: '删除成功' }
}

export const uploadvideo: Endpoint = {
  get(ask) {
    staffOf(ask, 'product')
    return { status: 1, ...rules }
  },
  post(ask) {
    const { bid } = staffOf(ask, 'product')
    // Nobody reviews what the operator publishes itself.
    publish(ask.data, { mid: 0, bid, status: bid ? 0 : 1 })
    return { status: 1, msg: bid ? '发布成功，请等待审核' : '发布成功' }
  },
}
