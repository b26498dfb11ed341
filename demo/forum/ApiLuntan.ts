/*
 * Runs a forum in memory: posts under subjects of two levels, with likes and comments. The lists
 * differ only in the condition they hand to one shared function, which also applies the keyword,
 * cuts the page and adds what depends on the reader. Likes are kept twice, as a set of post ids
 * for each member and as a number on the post, and the two have to change together. Reading is
 * open to visitors, while writing and deleting need a member.
 */
import type { ForumPost } from '@/records/post'
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { asText, discussion, turn } from '../discussion'
import { ofAll, oneOfMember } from '../records'
import { timeText } from '../texts'

type Post = ForumPost & { id: number; mid: number; cid: number; pics: string[]; readcount: number }

/**
 * `pid` names the subject above and is 0 at the top, so 11 and 12 lie below 1.
 */
const subjects = [
  { id: 1, pid: 0, name: '茶友会', pic: '/upload/teapot.svg', display_type: 0 },
  { id: 2, pid: 0, name: '露营去', pic: '/upload/tent.svg', display_type: 0 },
  { id: 3, pid: 0, name: '书桌角', pic: '/upload/lamp.svg', display_type: 1 },
  { id: 11, pid: 1, name: '绿茶', pic: '/upload/teacan.svg', display_type: 0 },
  { id: 12, pid: 1, name: '茶具', pic: '/upload/mug.svg', display_type: 0 },
]

const samples: [cid: number, nickname: string, avatar: number, content: string, pics: string[]][] = [
  [12, '溪边的猫', 5, '新入的盖碗，手感比想象中轻。\n大家平时用多大的？', ['teapot', 'mug']],
  [2, '岭北阿哲', 3, '周末云海，六点起床值了。', ['tent', 'lantern', 'campchair']],
  [3, '小方格', 2, '换了一盏灯，写字都想多写两页。', ['lamp']],
]

/**
 * The later in the list, the older and less popular: the first is one hour old with 12 likes and
 * 240 readings, the third three hours with 6 and 120. The second alone shows a contact.
 */
const posts = ofAll<Post>(
  samples.map(([cid, nickname, avatar, content, pics], age) => ({
    cid,
    mid: 0,
    nickname,
    headimg: `/upload/avatar-${avatar}.svg`,
    content,
    showtime: `${age + 1}小时前`,
    pics: pics.map((pic) => `/upload/${pic}.svg`),
    video: '',
    zan: 12 - age * 3,
    readcount: 240 - age * 60,
    ...(age === 1 && { isshowphone: 1, name: '阿哲', mobile: '13700000402' }),
  })),
)
const comments = discussion(
  [
    {
      about: 1,
      headimg: '/upload/avatar-1.svg',
      nickname: '晓夏',
      createtime: '1小时前',
      content: '一百二十毫升的，一个人刚好。',
      zan: 3,
    },
  ],
  asText,
)
/**
 * Ids of the posts each member likes; the number shown is on the post itself.
 */
const liked = oneOfMember(() => new Set<number>())

/**
 * Adds to a copy of the post whether the reader likes it and how many comments it has. Visitors
 * have no member, so for them `iszan` is 0.
 */
function shown(post: Post, ask: Ask) {
  const { member } = ask.session
  const iszan = member && liked.of(member).has(post.id) ? 1 : 0
  return { ...post, iszan, plcount: comments.countOn(post.id) }
}

/**
 * Filters before paging, so that pages are full, and completes only the posts of the page asked
 * for. An empty keyword is part of every text and keeps all posts.
 */
function pageOfPosts(ask: Ask, isWanted: (post: Post) => boolean) {
  const { keyword = '' } = ask.data
  const found = posts.rows.filter((post) => isWanted(post) && post.content.includes(keyword))
  return pageOf(found, ask).map((post) => shown(post, ask))
}

/** A subject or one below it. */
const isUnder = (cid: number, subject: number) =>
  cid === subject || subjects.some(({ id, pid }) => id === cid && pid === subject)
const tops = () => subjects.filter(({ pid }) => !pid)

export const index = (ask: Ask): AnswerOf<'ApiLuntan/index'> => ({
  status: 1,
  title: '小满论坛',
  sysset: { pic: '/upload/banner-camp.svg', picurl: '/pages/shop/prolist?cid=4', cansave: 1, sendcheck: 0 },
  clist: tops(),
  need_call: 1,
  datalist: pageOfPosts(ask, () => true),
})

export function ltlist(ask: Ask): AnswerOf<'ApiLuntan/ltlist'> {
  // Without a `cid` this is NaN, which equals no id: the title stays undefined and the list empty.
  const cid = Number(ask.data.cid)
  const title = subjects.find(({ id }) => id === cid)?.name
  const datalist = pageOfPosts(ask, (post) => isUnder(post.cid, cid))
  return { status: 1, title, banner: '/upload/banner-tea.svg', sysset: { cansave: 1 }, datalist }
}

export function fatielog(ask: Ask): AnswerOf<'ApiLuntan/fatielog'> {
  const { id } = memberOf(ask)
  return { status: 1, datalist: pageOfPosts(ask, ({ mid }) => mid === id) }
}

export function list(ask: Ask): AnswerOf<'ApiLuntan/list'> {
  // Here a missing id is NaN as well, but it is tested for being falsy and so means no
  // restriction. Without `cpid` the title is 全部帖子 and there are no subjects below. With `cpid` 1 a
  // post under 12 is found, and a `cid` of 11 as well would leave it out.
  const [cpid, cid] = [Number(ask.data.cpid), Number(ask.data.cid)]
  return {
    status: 1,
    title: subjects.find(({ id }) => id === cpid)?.name ?? '全部帖子',
    clist: subjects.filter(({ pid }) => cpid && pid === cpid),
    sysset: { cansave: 0 },
    datalist: pageOfPosts(ask, (post) => (!cpid || isUnder(post.cid, cpid)) && (!cid || post.cid === cid)),
  }
}

const grid = (ask: Ask) => ({ status: 1, clist: pageOf(tops(), ask) })
/**
 * `class` is a reserved word and can't name a constant, so the endpoint gets its name only on
 * export.
 */
export { grid as class }

export function class2(ask: Ask): AnswerOf<'ApiLuntan/class2'> {
  // At most two posts for each top subject, counting those below it: subject 1 shows the post
  // filed under 12.
  const under = (subject: number) => posts.rows.filter(({ cid }) => isUnder(cid, subject)).slice(0, 2)
  const clist = pageOf(tops(), ask).map((subject) => ({
    ...subject,
    childlist: under(subject.id).map(({ id, pics, content }) => ({ id, pic: pics[0], content })),
  }))
  return { status: 1, clist }
}

export function detail(ask: Ask): AnswerOf<'ApiLuntan/detail'> {
  const post = posts.find(ask.data.id, '帖子不存在')
  // Counted before the post is copied, so the answer includes this reading.
  post.readcount++
  // Takes the two added fields out again, because this answer carries them beside the post and not
  // in it.
  const { iszan, plcount, ...detail } = shown(post, ask)
  // Visitors get 0 as their own id.
  const mid = ask.session.member?.id ?? 0
  return { status: 1, detail, mid, plcount, iszan, need_call: 1, datalist: comments.pageOn(post.id, ask) }
}

export function subpinglun(ask: Ask) {
  // The result isn't needed; the call is there to stop comments on a post that is gone.
  posts.find(ask.data.id, '帖子已删除')
  return comments.say(ask)
}
export const pzan = comments.like
export const delpinglun = comments.remove
export const delplreply = comments.removeReply

export function zan(ask: Ask) {
  const post = posts.find(ask.data.id, '帖子已删除')
  // `turn` switches the member's like and tells the new state. A 1 adds one to the number, and a 0
  // becomes -1 through `||`, so asking twice leads from 12 to 13 and back.
  const type = turn(liked.of(ask), post.id)
  post.zan = Number(post.zan) + (type || -1)
  return { status: 1, type, zancount: post.zan }
}

export function deltie(ask: Ask) {
  // Only the author may delete; the post is looked up first, so a missing one is noticed before
  // the member is asked for.
  if (posts.find(ask.data.id).mid !== memberOf(ask).id) refuse('只能删除自己的帖子')
  posts.remove(ask.data.id)
  return { status: 1, msg: '删除成功' }
}

export const fatie: Endpoint = {
  get(ask): AnswerOf<'ApiLuntan/fatie'> {
    // Nobody writes before they know that they must log in.
    memberOf(ask)
    return { status: 1, clist: subjects, needphone: 1 }
  },
  post(ask) {
    const { id: mid, headimg, nickname } = memberOf(ask)
    const { cid, content, pics = [], video = '', name, mobile } = ask.data
    // The name is kept only together with a mobile number, and without one the post shows no
    // contact.
    const contact = mobile ? { isshowphone: 1, name, mobile } : {}
    // Cuts hours and minutes out of the time, so a new post shows a time of day where the samples
    // say how long ago.
    const made = { showtime: timeText().slice(11, 16), zan: 0, readcount: 0 }
    posts.add({ cid: Number(cid), mid, headimg, nickname, content, pics, video, ...contact, ...made })
    return { status: 1, msg: '发布成功' }
  },
}
