/*
 * Shows courses by category, sells them and lists their chapters. The category endpoints walk the
 * `categories` tree, and course lists are filtered, turned into rows, sorted and paged in that
 * order. Buying goes through `shop`, whose orders `hasBought` later looks up. The product page and
 * the chapter list also work without a member.
 */
import { memberOf, pageOf, refuse, sortedAs, type AnswerOf, type Ask, type Fields } from '../ask'
import { posterOf } from '../drawings/poster'
import { favouriteMark, isFavourite } from '../goods/favourites'
import { sellerOf } from '../merchants/merchants'
import { lineOrders } from '../orders/line-orders'
import { categories, courses, courseWith, textBlocks, courseRow } from './courses'
import { takenOf } from './quizzes'
import { entryOf, hasBought, rulesOf } from './studies'

/**
 * The name 'kecheng' must stay the one that `hasBought` looks orders up by, or a bought course
 * would seem unbought.
 */
const shop = lineOrders({
  name: 'kecheng',
  folder: '/activity/kecheng',
  pages: ['orderlist', 'orderlist'],
  next: () => {},
})

export const { closeOrder, delOrder } = shop.endpoints

/** Who has ordered from the member, as a lecturer. */
const sold = ['阿青', '小满', '木木'].map((nickname, age) => ({
  id: 3 - age,
  bid: 0,
  nickname,
  status: 1,
  ordernum: `2026120${3 - age}1024`,
  proid: 2,
  proname: courses[1].name,
  propic: courses[1].pic,
  totalprice: '0.00',
}))

export function orderlist(ask: Ask) {
  // Just the lecturer's view is answered here, from the fixed `sold` rows; other requests go on to
  // the shop.
  if (ask.data.seetype !== 'lecturer') return shop.endpoints.orderlist(ask)
  memberOf(ask)
  return { status: 1, datalist: pageOf(sold, ask) }
}

export function createOrder(ask: Ask) {
  const member = memberOf(ask)
  const course = courseWith(ask.data.id)
  // A second order is refused once one for this course has status 1 to 3; an order in another
  // status doesn't stand in the way.
  if (hasBought(member, course)) refuse('您已购买该课程')
  const { id: proid, name: proname, pic: propic, price: totalprice } = course
  return { status: 1, payorderid: shop.place(member, { bid: 0, proid, proname, propic, num: 1, totalprice }) }
}

/** A category with all below it. */
const within = (node: Fields): number[] => [node.id, ...((node.child as Fields[]) ?? []).flatMap(within)]
/**
 * Flattens the tree with each parent before its children, so that a category can be found by id at
 * whatever depth.
 */
const all = (nodes: Fields[]): Fields[] => nodes.flatMap((node) => [node, ...all(node.child ?? [])])
/**
 * Gives a copy without `child`, leaving the shared tree whole.
 */
const withoutChild = ({ child: _, ...one }: Fields) => one

export function list({ data }: Ask): AnswerOf<'ApiKecheng/list'> {
  const node = all(categories).find(({ id }) => id === Number(data.cid))
  // An unknown or missing category gives the top level; one with nothing below it gives an empty
  // list.
  return { status: 1, clist: (node ? (node.child ?? []) : categories).map(withoutChild) }
}

export function getlist(ask: Ask): AnswerOf<'ApiKecheng/getlist'> {
  const { keyword = '', cid } = ask.data
  const node = all(categories).find(({ id }) => id === Number(cid))
  // Without a known category all courses stay in. Category 1 covers 1, 11, 111, 112, 12 and 121,
  // so a course filed under 111 is found and one under 211 is not.
  const found = courses
    .filter((course) => course.name.includes(keyword) && (!node || within(node).includes(course.cid)))
    .map(courseRow)
  return { status: 1, data: pageOf(sortedAs(found, ask, ['readnum', 'price']), ask) }
}

export const category3 = () => ({ status: 1, data: categories.map(withoutChild) })
export const classify = () => ({ status: 1, data: categories })
/**
 * Looks through the top level alone; an id from further down gives an empty list.
 */
export const getdownclist3 = ({ data }: Ask) => ({
  status: 1,
  data: categories.find(({ id }) => id === Number(data.id))?.child ?? [],
})

export function product(ask: Ask) {
  const { member } = ask.session
  const course = courseWith(ask.data.id)
  // The count is raised on the shared course itself, so every view shows in the lists too, and in
  // this very answer.
  course.readnum++
  return {
    status: 1,
    product: { ...courseRow(course), ...rulesOf(course, member), pics: [course.pic], status: 1 },
    pagecontent: textBlocks([course.about]),
    isfavorite: isFavourite(member, 'kecheng', course.id),
    iskaoshi: member && takenOf(member, course.id, 0).length ? 1 : 0,
    business: sellerOf(0),
  }
}

export function getmululist(ask: Ask): AnswerOf<'ApiKecheng/getmululist'> {
  const course = courses.find(({ id }) => id === Number(ask.data.id))
  // An unknown course gives an empty list here, not a refusal.
  if (!course) return { status: 1, data: [] }
  return {
    status: 1,
    data: pageOf(course.chapters, ask).map((one) => entryOf(course, one, ask.session.member)),
  }
}

export const addfavorite = favouriteMark('kecheng', courseWith)

export function getposter(ask: Ask) {
  // The lookup turns the id from the request into that of an existing course before it reaches the
  // poster.
  return { status: 1, poster: posterOf(ask, 'kecheng', courseWith(ask.data.proid).id) }
}
