import { memberOf, pageOf, refuse, type Ask, type Endpoint } from '../ask'
import { categories, ownVideos, videoRow, videos } from './videos'

export function myupload(ask: Ask) {
  const { keyword = '' } = ask.data
  const found = ownVideos(ask).filter(({ name }) => name.includes(keyword))
  return { status: 1, datalist: pageOf(found.map(videoRow), ask) }
}

export function myuploaddel(ask: Ask) {
  const own = ownVideos(ask).find(({ id }) => id === Number(ask.data.id)) ?? refuse('视频不存在')
  videos.remove(own.id)
  return { status: 1, msg: '删除成功' }
}

export const uploadvideo: Endpoint = {
  get(ask) {
    memberOf(ask)
    return { status: 1, clist: categories, sysset: { upload_maxsize: 20480 } }
  },
  post(ask) {
    const { id: mid } = memberOf(ask)
    const { bid, title, cid, pics, content, video } = ask.data
    if (!title || !pics || !video) refuse('请填写完整')
    videos.add({
      ...{ mid, bid: Number(bid) || 0, cid: Number(cid), name: title, description: content },
      ...{ coverimg: String(pics).split(',')[0], src: video },
      ...{ status: 0, comment: 1, view_num: 0, zan_num: 0, share_num: 0, goods: [] },
    })
    return { status: 1, msg: '发布成功，请等待审核' }
  },
}
