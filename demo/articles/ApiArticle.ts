/*
 * Serves the articles: their list and pages, comments, likes, rewards and the files members take.
 * Read and like counts are shared by all who read, while what one member likes or has taken is
 * kept per member in `own`. Comments live in a discussion whose functions are exported directly as
 * endpoints. Rewards in points are paid at once, other rewards become a pay order.
 */
import { memberOf, oneOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { asText, discussion, turn } from '../discussion'
import { pay } from '../funds'
import { askToPay } from '../payment/pay-orders'
import { oneOfMember } from '../records'
import { articles, subjects } from './articles'

const comments = discussion(
  [
    {
      about: 1,
      headimg: '/upload/avatar-5.svg',
      nickname: '溪边的猫',
      createtime: '昨天 21:08',
      content: '照着做，第一次泡出了回甘。',
      zan: 6,
    },
  ],
  asText,
)
/** What a member likes, and whose files they have. */
const own = oneOfMember(() => ({ articles: new Set<number>(), files: new Set<number>() }))
/**
 * Likes begin at a number made from the id, 26 for article 1, and zan moves them from there.
 */
const likes = new Map(articles.map(({ id }) => [id, 30 - id * 4]))

const articleWith = (id: unknown) => oneOf(articles, id, '文章不存在')
/**
 * A guest gets undefined here instead of a refusal, so articles open without login and show as
 * neither liked nor taken.
 */
const mineOf = ({ session: { member } }: Ask) => member && own.of(member)

/**
 * Picks the fields of a list row, which keeps blocks and files out of the lists.
 */
function rowOf({ id, name, subname, pic, createtime, readcount }: (typeof articles)[number]) {
  return { id, name, subname, pic, createtime, readcount }
}

export function getartlist(ask: Ask): AnswerOf<'ApiArticle/getartlist'> {
  const { cid, keyword = '', bid } = ask.data
  const found = articles.filter(
    (one) => (!Number(cid) || one.cid === Number(cid)) && one.name.includes(keyword),
  )
  return {
    status: 1,
    title: '好好生活',
    listtype: Number(bid) ? 1 : 0,
    clist: subjects,
    set: { title_size: 0, show_time: 1, show_readcount: 1 },
    data: pageOf(found.map(rowOf), ask),
  }
}

function detailOf(ask: Ask) {
  const article = articleWith(ask.data.id)
  const is_have = mineOf(ask)?.files.has(article.id) ? 1 : 0
  const files = { is_look_resource: 1, is_have, is_download_resource: 1 }
  return {
    detail: { ...rowOf(article), ...files, canpl: 1, zan: likes.get(article.id) },
    resources: article.files,
  }
}

export function detail(ask: Ask): AnswerOf<'ApiArticle/detail'> {
  const article = articleWith(ask.data.id)
  // Counted before detailOf copies the row, so the answer includes this visit.
  article.readcount++
  return {
    status: 1,
    ...detailOf(ask),
    pagecontent: article.blocks,
    plcount: comments.countOn(article.id),
    iszan: mineOf(ask)?.articles.has(article.id) ? 1 : 0,
    reward: 1,
    reward_data: { money: [1, 5, 10], score: [10, 50, 100] },
  }
}

export const fujian = (ask: Ask): AnswerOf<'ApiArticle/fujian'> => ({ status: 1, ...detailOf(ask) })

export const getpllist = (ask: Ask): AnswerOf<'ApiArticle/getpllist'> => ({
  status: 1,
  data: comments.pageOn(ask.data.id, ask),
})
export const subpinglun = comments.say
export const pzan = comments.like

export function zan(ask: Ask) {
  const { id } = articleWith(ask.data.id)
  const type = turn(own.of(ask).articles, id)
  // A `type` of 0 means the like was taken back, so it counts as -1.
  likes.set(id, likes.get(id)! + (type || -1))
  return { status: 1, type, zancount: likes.get(id) }
}

export function reward(ask: Ask) {
  const member = memberOf(ask)
  const { reward_type, reward_num } = ask.data
  const sum = Number(reward_num)
  // Written as a negation so that NaN, from a missing or unreadable number, is refused along with
  // 0 and less.
  if (!(sum > 0)) refuse('请输入打赏数量')
  if (Number(reward_type) === 2) {
    pay(member, 'score', sum, '打赏文章')
    return { status: 1, msg: '打赏成功，感谢您的支持' }
  }
  const tourl = `/pagesExt/article/detail?id=${ask.data.id}`
  return { status: 1, payorderid: askToPay(member, { title: '打赏文章', money: sum, tourl }) }
}

export const giveScorenum = () => ({ status: 1 })

export function getResourceSave(ask: Ask) {
  // A set, so saving the same article twice changes nothing.
  own.of(ask).files.add(articleWith(ask.data.id).id)
  return { status: 1 }
}

export function getResourceList(ask: Ask): AnswerOf<'ApiArticle/getResourceList'> {
  const { files } = own.of(ask)
  // The list follows the order of `articles`, not the order in which they were taken.
  const found = articles.filter(({ id, name }) => files.has(id) && name.includes(ask.data.keyword ?? ''))
  return { status: 1, title: '我的资源', data: pageOf(found.map(rowOf), ask) }
}
