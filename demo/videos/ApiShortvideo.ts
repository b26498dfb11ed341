/*
 * Serves the short-video screens: feed, comments, likes, awards, goods and sharing. Videos come
 * from one list shared by everybody, whose counters are raised in place, while likes and awards
 * already given are kept per member in `own`. Videos go out through rowFor, which adds the asking
 * member's like and the number of comments to videoRow. playEndAward tells what a watch would give
 * and playEnd books it; both rely on awardOf for the limit.
 */
import type { CommentPart, VideoAward, ShortVideo, VideoProduct } from '@/records/short-video'
import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { discussion, turn } from '../discussion'
import { goodWith } from '../goods/product'
import { earn } from '../funds'
import { members } from '../members'
import { sellerOf } from '../merchants/merchants'
import { oneOfMember } from '../records'
import { feedFrom, videoRow, videoWith, videos, type Video } from './videos'
import { posterOf } from '../drawings/poster'

const inParts = (content: unknown): CommentPart[] => [{ type: 'text', content: String(content) }]
const said = (about: number, avatar: number, nickname: string, words: string) => ({
  about,
  headimg: `/upload/avatar-${avatar}.svg`,
  nickname,
  createtime: '昨天 20:15',
  content: inParts(words),
  zan: avatar,
})
const comments = discussion(
  [
    said(1, 1, '早起的阿青', '这声音太治愈了'),
    said(1, 2, '溪边的猫', '壶是哪一款？想买一个放办公室，同事们也说好看。'),
    said(1, 3, '老周', '关掉手机听了三遍'),
    said(3, 4, '糖桂花', '求配方'),
    ...Array.from({ length: 14 }, (_, place) => said(2, (place % 6) + 1, `山友${place + 1}`, '下次一起去！')),
  ],
  inParts,
)
const own = oneOfMember(() => ({
  videos: new Set<number>(),
  awarded: new Map<number, number>(),
}))
/**
 * Undefined without a member, so that guests can read the feed; callers then fall back to no like
 * and no awards had.
 */
const mineOf = ({ session: { member } }: Ask) => member && own.of(member)

/** What a complete watch gives, and how often. */
const awards: Record<number, VideoAward & { score: number; times: number }> = {
  1: { id: 1, type: 1, value: '5', title: '积分', sec_title: '看完即得，可得两次', score: 5, times: 2 },
  3: { id: 2, type: 1, value: '10', title: '积分', score: 10, times: 1 },
}
/**
 * Only videos with an entry in `awards` give anything. With `times` 2 the award is there while
 * `had` is 0 or 1. A guest has had none and is shown it too.
 */
function awardOf(ask: Ask, id: unknown) {
  const award = awards[Number(id)]
  const had = mineOf(ask)?.awarded.get(Number(id)) ?? 0
  return award && had < award.times ? award : undefined
}

const rowFor =
  (ask: Ask) =>
  (video: Video): ShortVideo => ({
    ...videoRow(video),
    iszan: mineOf(ask)?.videos.has(video.id) ? 1 : 0,
    commentnum: comments.countOn(video.id),
  })

export function index(ask: Ask): AnswerOf<'ApiShortvideo/index'> {
  // Videos of members have a `mid` and stay out of this list even when approved.
  const open = videos.rows.filter(({ status, mid }) => status === 1 && !mid)
  return { status: 1, datalist: pageOf(open.map(rowFor(ask)), ask) }
}

/** The demo takes everybody to have seen the first ones. */
export function looklog(ask: Ask): AnswerOf<'ApiShortvideo/looklog'> {
  memberOf(ask)
  return { status: 1, datalist: pageOf(videos.rows.slice(0, 3).map(rowFor(ask)), ask) }
}

export function detail(ask: Ask): AnswerOf<'ApiShortvideo/detail'> {
  const feed = feedFrom(ask.data)
  const { id: bid, name, latitude, longitude, address } = sellerOf(feed[0].bid)
  // Raised before the rows are built, as rowFor copies the number: a count of 2860 goes out as
  // 2861.
  feed[0].view_num++
  return {
    status: 1,
    videoList: feed.map(rowFor(ask)),
    shortvideo_style: Number(ask.data.cid) === 2,
    video_gesture: 1,
    binfo: { bid, name, latitude, longitude, address },
    bottomshare_status: 1,
    islooklog: true,
  }
}

export function updateviewnum({ data }: Ask) {
  videoWith(data.id).view_num++
  return { status: 1 }
}

export const addlook = () => ({ status: 1 })

export function playEndAward(ask: Ask) {
  const award = awardOf(ask, ask.data.video_id)
  return { status: 1, data: award ? [award] : [] }
}

export function playEnd(ask: Ask) {
  const { id } = ask.data
  const award = awardOf(ask, id)
  // awardOf lets guests through, so the member is checked here before anything is booked.
  if (!award || !ask.session.member) return { status: 0, award_data: [] }
  const { awarded } = own.of(ask)
  awarded.set(Number(id), (awarded.get(Number(id)) ?? 0) + 1)
  earn(ask.session.member, 'score', award.score, '观看短视频')
  // `has_more` asks again after the count was raised: for video 1 the first watch answers 1, the
  // second 0, and a third ends above with status 0.
  return { status: 1, award_data: [award], has_more: awardOf(ask, id) ? 1 : 0 }
}

export function zan(ask: Ask) {
  memberOf(ask)
  const video = videoWith(ask.data.id)
  const iszan = turn(own.of(ask).videos, video.id)
  // An `iszan` of 1 adds a like; 0 falls to -1 and takes it back: 320 becomes 321, then 320 again.
  video.zan_num += iszan || -1
  return { status: 1, iszan, zan_num: video.zan_num }
}

export function getcommentlist(ask: Ask): AnswerOf<'ApiShortvideo/getcommentlist'> {
  return { status: 1, data: comments.pageOn(ask.data.id, ask) }
}

export function subpinglun(ask: Ask) {
  if (!ask.data.content) refuse('请输入评论内容')
  const { id } = videoWith(ask.data.id)
  // The spread runs first, so the count is taken after the comment was said.
  return { ...comments.say(ask), commentnum: comments.countOn(id) }
}

export const pzan = comments.like

export function getprolist(ask: Ask): AnswerOf<'ApiShortvideo/getprolist'> {
  const { goods, gbid } = videoWith(ask.data.id)
  // A video with a bag lists these three fixed products instead of `goods`. Each id must exist:
  // the `!` below hides a missing one from the type check, and destructuring it would throw.
  const rows = (gbid ? [6, 10, 7] : goods).map((proid): VideoProduct => {
    const { id, bid, name, pic, price, sales, sellpoint } = goodWith(proid)!
    const row = { id, name, pic: `/upload/${pic}`, sell_price: price.toFixed(2) }
    return gbid
      ? { ...row, type: 'gift_bag', gbid, bid, shortdesc: sellpoint, pirce: '168.00' }
      : { ...row, type: 'shop', sales }
  })
  return { status: 1, data: pageOf(rows, ask) }
}

export function getposter(ask: Ask) {
  const video = videoWith(ask.data.id)
  // Asking for a poster already counts as a share.
  video.share_num++
  return { status: 1, poster: posterOf(ask, 'shortvideo', video.id) }
}

export function addsharenum({ data }: Ask) {
  videoWith(data.id).share_num++
  return { status: 1 }
}

export function getshareinfor({ data }: Ask): AnswerOf<'ApiShortvideo/getshareinfor'> {
  // A missing `pid` becomes NaN, equals no id and gets status 0 instead of a refusal.
  const sharer = members.find(({ id }) => id === Number(data.pid))
  if (!sharer) return { status: 0 }
  const { headimg, nickname } = sharer
  return { status: 1, data: { shareinfor: { headimg, nickname } } }
}
