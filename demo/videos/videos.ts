/*
 * Holds all short videos, the merchants' and the members', in one list and prepares them for the
 * endpoints. `mid` parts the two: the feed is built from approved rows with 0, ownVideos takes
 * those of the asking member. publish adds to the same list, and videoRow turns a stored video
 * into what clients get.
 */
import type { OwnVideo } from '@/records/short-video'
import { refuse, type Ask, type Fields } from '../ask'
import { goodWith } from '../goods/product'
import { sellerOf } from '../merchants/merchants'
import { ofAll, oneOfMember } from '../records'

export interface Video extends Pick<OwnVideo, 'linkurl' | 'linkname' | 'reason'> {
  id: number
  /** Who has published it; 0 is the merchant. */
  mid: number
  bid: number
  cid: number
  name: string
  description: string
  coverimg: string
  src: string
  /** 0 waits for review, 1 approved, 2 rejected. */
  status: 0 | 1 | 2
  comment: 0 | 1
  view_num: number
  zan_num: number
  share_num: number
  /** Products of the shop, the first one stands out; or a bag of gifts. */
  goods: number[]
  gbid?: number
}

const categories = [
  { id: 1, name: '好茶好物' },
  { id: 2, name: '出门走走' },
  { id: 3, name: '厨房小事' },
]

const film = (name: string) => `/upload/film-${name}.webm`

type Sample = [
  name: string,
  description: string,
  film: string,
  cover: string,
  bid: number,
  cid: number,
  goods: number[],
]

const samples: Sample[] = [
  ['一壶热水的早晨', '水开的声音，是一天里第一件好事。', 'kettle', 'kettle', 0, 3, [42]],
  [
    '山里过一夜',
    '帐篷搭好的时候，星星正好出来。今天把要带的东西一样一样说给你听。',
    'camp',
    'tent',
    2,
    2,
    [27, 28, 31],
  ],
  ['桂花糕出锅', '蒸十二分钟，满屋子都是秋天。', 'cake', 'cake', 1, 3, [24]],
  ['这样泡不苦', '水温降一点，茶就甜了。', 'tea', 'teapot', 1, 1, [19, 17]],
  ['搬家第一天', '先把灯点上，家就有了样子。', 'kettle', 'lamp', 0, 1, []],
  ['露营椅怎么选', '坐下去，再决定。', 'camp', 'campchair', 2, 2, [28]],
  ['给猫留一块糕', '它只是看看。', 'cake', 'cushion', 0, 3, []],
  ['周末茶席', '四个杯子，三个朋友。', 'tea', 'mug', 1, 1, [1]],
  ['路边的早餐', '骑车绕了一圈，还是这家。', 'kettle', 'bike', 2, 2, []],
  ['蜂蜜什么时候放', '水凉到不烫手，再放蜂蜜。', 'cake', 'honey', 1, 3, [21]],
  ['一盏营地灯', '够亮，也够安静。', 'camp', 'lantern', 2, 2, []],
  ['雨天适合喝什么', '看窗外，再看杯子。', 'tea', 'umbrella', 1, 1, [18]],
]

const plain = { mid: 0, status: 1 as const, comment: 1 as const, share_num: 3 }

/**
 * `age` is the place in `samples`, and the extras below hang on it: place 4 gets the bag, 6 a
 * link, 8 a `comment` of 0. A sample put in front shifts them all. The counters fall with it,
 * likes from 320 to 320 - 11 * 21 = 89; a 17th sample would get a negative number.
 */
export const videos = ofAll<Video>(
  samples.map(([name, description, shown, cover, bid, cid, goods], age) => ({
    ...plain,
    name,
    description,
    bid,
    cid,
    goods,
    src: film(shown),
    coverimg: `/upload/${cover}.svg`,
    view_num: 2860 - age * 173,
    zan_num: 320 - age * 21,
    ...(age === 4 && { gbid: 1 }),
    ...(age === 6 && { linkurl: '/pages/shop/prolist?cid=12', linkname: '同款床品布艺' }),
    ...(age === 8 && { comment: 0 as const }),
  })),
)

/** What a new member finds among their own: one for each answer that a review may have. */
const firstOnes = oneOfMember(({ id: mid }) => {
  // `plain` brings status 1, so the first video is approved and the second has to set 2 itself.
  const own = { ...plain, mid, bid: 0, cid: 1, description: '', share_num: 0, goods: [] }
  videos.add({
    ...own,
    name: '阳台上的第一朵花',
    src: film('tea'),
    coverimg: '/upload/plant.svg',
    view_num: 86,
    zan_num: 9,
  })
  videos.add({
    ...own,
    name: '试拍',
    src: film('camp'),
    coverimg: '/upload/board.svg',
    view_num: 0,
    zan_num: 0,
    status: 2 as const,
    reason: '画面里看不清内容，请重新拍摄后再发布。',
  })
  return true
})

export function ownVideos(ask: Ask): Video[] {
  const { session } = ask
  // Has to come before the filter, since it puts the member's samples into `videos`; a first look
  // would otherwise miss them.
  firstOnes.of(ask)
  return videos.rows.filter(({ mid }) => mid === session.member?.id)
}

/** What can be chosen for a new video, and how large it may be in kilobytes. */
export const rules = { clist: categories, sysset: { upload_maxsize: 20480 } }

export function publish(entered: Fields, own: Pick<Video, 'mid' | 'bid' | 'status'>) {
  const { title, cid, pics, content, video } = entered
  if (!title || !pics || !video) refuse('请填写完整')
  // `pics` is a comma-separated list whose first picture becomes the cover: "a.png,b.png" gives
  // "a.png".
  videos.add({
    ...own,
    cid: Number(cid),
    name: title,
    description: content,
    coverimg: String(pics).split(',')[0],
    src: video,
    comment: 1,
    view_num: 0,
    zan_num: 0,
    share_num: 0,
    goods: [],
  })
}

export const videoWith = (id: unknown) => videos.find(id, '视频不存在或已删除')

/** The one that was asked for, and the others after it; those of its category come first. */
export function feedFrom({ id, cid }: { id?: unknown; cid?: unknown }): Video[] {
  const open = videos.rows.filter(({ status, mid }) => status === 1 && !mid)
  // An id that is missing, 0 or not a number opens the feed with the first open video.
  const first = Number(id) ? videoWith(id) : open[0]
  if (!first) refuse('暂无短视频')
  // A given `cid` wins over the first video's category: if that one has 3 and 2 is asked for, the
  // videos of 2 follow before the others of 3.
  const near = Number(cid) || first.cid
  const others = open.filter((video) => video !== first)
  return [
    first,
    ...others.filter((video) => video.cid === near),
    ...others.filter((video) => video.cid !== near),
  ]
}

/** A video as clients get it. */
export function videoRow({ goods, gbid, ...video }: Video) {
  const { logo, tel } = sellerOf(video.bid)
  const good = goodWith(goods[0])
  const featured = good && {
    proid: good.id,
    protype: 'shop' as const,
    probid: good.bid,
    proname: good.name,
    propic: `/upload/${good.pic}`,
    prosell_price: good.price.toFixed(2),
    prosales: good.sales,
  }
  const bag = gbid && {
    proid: gbid,
    protype: 'gift_bag' as const,
    probid: 0,
    proname: '乔迁新居礼包',
    propic: '/upload/lamp.svg',
    prosell_price: '168.00',
    pronum: 3,
  }
  // Later spreads win: `proid` 0 stands when nothing is featured, a product replaces it, and a bag
  // replaces the product and the count. A video with `gbid` 1 and no goods goes from `pronum` 0 to
  // 3 and gets `proid` 1.
  return { ...video, logo, tel, pronum: goods.length, proid: 0, ...featured, ...bag }
}
