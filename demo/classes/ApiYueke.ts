/*
 * Serves the learner's side of classes: lists and class pages, the purchase, refunds and the
 * record of lessons. What is bought travels as one text, prodata, which wanted reads again at
 * checkout and at ordering, so both reckon with the same class, kind and number. Places of a day
 * class are counted on the class itself, lessons still to come on the order.
 */
import { memberOf, oneOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { favouriteMark, isFavourite } from '../goods/favourites'
import { textPage } from '../pages/blocks'
import { classes, classRow, classWith, coaches, kindsOf } from './classes'
import { endpoints, lessonsOf, orderOf, ownOrder, place, wanted } from './orders'
import { contactOf } from '../addresses/receivers'
import { posterOf } from '../drawings/poster'

/**
 * refund is left out here, since the one below wraps it to count lessons.
 */
export const { orderlist, orderdetail, closeOrder, delOrder } = endpoints

export function prolist(ask: Ask) {
  // A missing bid gives NaN and 0 is false too, so both list the classes of every merchant.
  const bid = Number(ask.data.bid)
  return { status: 1, datalist: pageOf(classes.filter((one) => !bid || one.bid === bid).map(classRow), ask) }
}

export function product({ data, session: { member } }: Ask) {
  const one = classWith(data.id)
  const row = classRow(one)
  return {
    status: 1,
    product: { ...row, pics: [row.pic, row.pic.replace('/upload', '/scene/table')] },
    workerinfo: row.workerinfo,
    yyorderlist: [1, 3, 4, 6].slice(one.id % 2).map((face) => ({ headimg: `/upload/avatar-${face}.svg` })),
    pagecontent: textPage(one.about),
    isfavorite: isFavourite(member, 'yueke', one.id),
    ...kindsOf(one),
  }
}

export function getproductdetail({ data }: Ask) {
  const one = classWith(data.id)
  return { status: 1, product: classRow(one), ...kindsOf(one) }
}

export function workerinfo({ data }: Ask): AnswerOf<'ApiYueke/workerinfo'> {
  const coach = oneOf(coaches, data.id, '教练不存在')
  return {
    status: 1,
    data: coach,
    prolist: classes.filter((one) => one.coach === coach.id).map(classRow),
  }
}

export const addfavorite = favouriteMark('yueke', classWith)

export function getposter(ask: Ask) {
  return { status: 1, poster: posterOf(ask, 'yueke', classWith(ask.data.proid).id) }
}

export function buy(ask: Ask) {
  const { one, kind, num } = wanted(ask.data.prodata)
  const product = classRow(one)
  const { tel } = memberOf(ask)
  return {
    status: 1,
    product,
    guige: kind ?? '',
    num,
    workerinfo: product.workerinfo,
    contact_require: 1,
    ...contactOf({ tel }),
  }
}

export function createOrder(ask: Ask) {
  const { prodata, linkman, tel } = ask.data
  const { one } = wanted(prodata)
  if (!linkman || !tel) refuse('请填写联系人信息')
  if (one.yuyue_model === 1) {
    if (classRow(one).isend) refuse('课程已结束')
    if (!one.leftnum) refuse('名额已满，看看别的时间吧')
    // Runs after the checks above, so an order refused by them takes no place: 5 left becomes 4.
    one.leftnum -= 1
  }
  return { status: 1, payorderid: place(memberOf(ask), { ...orderOf(prodata), linkman, tel }) }
}

export const refund: Endpoint = {
  get(ask) {
    const { proid, propic, proname, ggname, sell_price, yuyue_model, surpluskechengnum } = ownOrder(ask)
    const canRefundNum = yuyue_model === 2 ? surpluskechengnum : 1
    return { status: 1, detail: { proid, propic, proname, ggname, sell_price, canRefundNum } }
  },
  post(ask) {
    const order = ownOrder(ask)
    const { money } = ask.data
    const refundNum = Number(ask.data.refundNum)
    const most = order.yuyue_model === 2 ? order.surpluskechengnum : 1
    // Lessons can be returned up to the number left, a day class just as one. The integer test
    // also stops a missing number, which is NaN.
    if (!(Number.isInteger(refundNum) && refundNum > 0 && refundNum <= most)) refuse(`最多可申请${most}节`)
    // Two lessons at 180.00 return 360 yuan at most.
    if (Number(money) > Number(order.sell_price) * refundNum) refuse('退款金额有误')
    const answer = endpoints.refund(ask)
    // Follows the shared refund, so that a request refused there leaves the count alone. Three of
    // ten lessons returned leave 7, which also lowers how many the coach may schedule.
    if (order.yuyue_model === 2) order.surpluskechengnum -= refundNum
    return answer
  },
}

export function studyrecord(ask: Ask) {
  return { status: 1, datalist: pageOf(lessonsOf(ownOrder(ask)), ask) }
}
