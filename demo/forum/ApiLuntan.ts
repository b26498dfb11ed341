import type { CommentRecord } from '@/records/discussion'
import type { ForumPost } from '@/records/post'
import { memberOf, pageOf, refuse, type Ask, type Endpoint } from '../ask'
import { ofAll, oneOfMember } from '../records'
import { timeText } from '../texts'

type Reply = Omit<CommentRecord, 'replylist'> & { id: number; mid: number }
type Comment = Reply & { post: number; replylist: Reply[] }
type Post = ForumPost & { id: number; mid: number; cid: number; pics: string[]; readcount: number }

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

const posts = ofAll<Post>(
  samples.map(([cid, nickname, avatar, content, pics], age) => ({
    ...{
      cid,
      mid: 0,
      nickname,
      headimg: `/upload/avatar-${avatar}.svg`,
      content,
      showtime: `${age + 1}小时前`,
    },
    ...{
      pics: pics.map((pic) => `/upload/${pic}.svg`),
      video: '',
      zan: 12 - age * 3,
      readcount: 240 - age * 60,
    },
    ...(age === 1 && { isshowphone: 1, name: '阿哲', mobile: '13700000402' }),
  })),
)
const comments = ofAll<Comment>([
  {
    ...{ post: 1, mid: 0, headimg: '/upload/avatar-1.svg', nickname: '晓夏', createtime: '1小时前' },
    ...{ content: '一百二十毫升的，一个人刚好。', zan: 3, replylist: [] },
  },
])
let lastReply = 0
const own = oneOfMember(() => ({ posts: new Set<number>(), comments: new Set<number>() }))

const asText = (typed: unknown) =>
  String(typed ?? '').replace(/[<&]/g, (sign) => (sign === '<' ? '&lt;' : '&amp;'))
const commentsOn = (id: number) => comments.rows.filter(({ post }) => post === id)

function shown(post: Post, ask: Ask) {
  const { member } = ask.session
  const iszan = member && own.of(member).posts.has(post.id) ? 1 : 0
  return { ...post, iszan, plcount: commentsOn(post.id).length }
}

function pageOfPosts(ask: Ask, isWanted: (post: Post) => boolean) {
  const { keyword = '' } = ask.data
  const found = posts.rows.filter((post) => isWanted(post) && post.content.includes(keyword))
  return pageOf(found, ask).map((post) => shown(post, ask))
}

/** A subject or one below it. */
const isUnder = (cid: number, subject: number) =>
  cid === subject || subjects.some(({ id, pid }) => id === cid && pid === subject)
const tops = () => subjects.filter(({ pid }) => !pid)

export const index = (ask: Ask) => ({
  status: 1,
  title: '小满论坛',
  sysset: { pic: '/upload/banner-camp.svg', picurl: '/pages/shop/prolist?cid=4', cansave: 1, sendcheck: 0 },
  clist: tops(),
  need_call: 1,
  datalist: pageOfPosts(ask, () => true),
})

export function ltlist(ask: Ask) {
  const cid = Number(ask.data.cid)
  const title = subjects.find(({ id }) => id === cid)?.name
  const datalist = pageOfPosts(ask, (post) => isUnder(post.cid, cid))
  return { status: 1, title, banner: '/upload/banner-tea.svg', sysset: { cansave: 1 }, datalist }
}

export function list(ask: Ask) {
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
export { grid as class }

export function class2(ask: Ask) {
  const under = (subject: number) => posts.rows.filter(({ cid }) => isUnder(cid, subject)).slice(0, 2)
  const clist = pageOf(tops(), ask).map((subject) => ({
    ...subject,
    childlist: under(subject.id).map(({ id, pics, content }) => ({ id, pic: pics[0], content })),
  }))
  return { status: 1, clist }
}

export function detail(ask: Ask) {
  const post = posts.find(ask.data.id, '帖子不存在')
  post.readcount++
  const { member } = ask.session
  const liked = member && own.of(member).comments
  const found = shown(post, ask)
  return {
    status: 1,
    ...{ detail: found, mid: member?.id ?? 0, plcount: found.plcount, iszan: found.iszan, need_call: 1 },
    datalist: pageOf(commentsOn(post.id), ask).map((one) => ({ ...one, iszan: liked?.has(one.id) ? 1 : 0 })),
  }
}

export function subpinglun(ask: Ask) {
  const { id: mid, headimg, nickname } = memberOf(ask)
  const { id, type, hfid, content } = ask.data
  const said = { mid, headimg, nickname, createtime: '刚刚', content: asText(content) }
  if (Number(type) === 1) comments.find(hfid).replylist.push({ id: ++lastReply, ...said })
  else comments.add({ post: posts.find(id).id, ...said, zan: 0, replylist: [] })
  return { status: 1, msg: '评论成功' }
}

function turn(liked: Set<number>, record: { id: number; zan?: number | string }) {
  const type = liked.delete(record.id) ? 0 : 1
  if (type) liked.add(record.id)
  record.zan = Number(record.zan) + (type || -1)
  return { status: 1, type, zancount: record.zan }
}

export const zan = (ask: Ask) => turn(own.of(ask).posts, posts.find(ask.data.id))
export const pzan = (ask: Ask) => turn(own.of(ask).comments, comments.find(ask.data.id))

export function deltie(ask: Ask) {
  if (posts.find(ask.data.id).mid !== memberOf(ask).id) refuse('只能删除自己的帖子')
  posts.remove(ask.data.id)
  return { status: 1, msg: '删除成功' }
}

export function delpinglun(ask: Ask) {
  if (comments.find(ask.data.id).mid !== memberOf(ask).id) refuse('只能删除自己的评论')
  comments.remove(ask.data.id)
  return { status: 1, msg: '删除成功' }
}

export function delplreply(ask: Ask) {
  const { id: mid } = memberOf(ask)
  const holder = comments.rows.find(({ replylist }) =>
    replylist.some((reply) => reply.id === Number(ask.data.id) && reply.mid === mid),
  )
  if (!holder) return refuse('只能删除自己的回复')
  holder.replylist = holder.replylist.filter(({ id }) => id !== Number(ask.data.id))
  return { status: 1, msg: '删除成功' }
}

export const fatie: Endpoint = {
  get: () => ({ status: 1, clist: subjects, needphone: 1 }),
  post(ask) {
    const { id: mid, headimg, nickname } = memberOf(ask)
    const { cid, content, pics = [], video = '', name, mobile } = ask.data
    const contact = mobile ? { isshowphone: 1, name, mobile } : {}
    const made = { showtime: timeText().slice(11, 16), zan: 0, readcount: 0 }
    posts.add({ cid: Number(cid), mid, headimg, nickname, content, pics, video, ...contact, ...made })
    return { status: 1, msg: '发布成功' }
  },
}
