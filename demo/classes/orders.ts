/*
 * Reads what a learner buys, turns it into an order and keeps the lessons set for it. wanted
 * checks the text and finds the price, and orderOf makes the order's fields from that. lineOrders
 * supplies the endpoints and place, under the same name by which ownOrder looks an order up.
 */
import { refuse, type Ask } from '../ask'
import { lineOrders, namedOrder, type LineOrder } from '../orders/line-orders'
import { ofAll } from '../records'
import { fromCents } from '../texts'
import { classRow, classWith, kindsOf } from './classes'

/** One lesson that a coach has set a time for. */
interface Lesson {
  id: number
  orderid: number
  date: string
  time: string
  status: number
}

export const lessons = ofAll<Lesson>()
/**
 * A new list of the stored lessons themselves: changing one of them changes the record.
 */
export const lessonsOf = ({ id }: LineOrder) => lessons.rows.filter(({ orderid }) => orderid === id)

/** What "class, kind, number of lessons" stands for. */
export function wanted(prodata: unknown) {
  // "2,1,10" is class 2, kind 1, ten lessons at 18000 cents each. In "4,,1" the kind is empty, and
  // the class's own 99 yuan counts as 9900.
  const [proid, ggid, count] = String(prodata).split(',')
  const one = classWith(proid)
  const kind = Object.values(kindsOf(one).guigelist).find(({ id }) => id === Number(ggid))
  const num = Number(count)
  if (one.yuyue_model === 2 && !kind) refuse('请选择上课方式')
  if (!(Number.isInteger(num) && num > 0)) refuse('请选择数量')
  const price = Math.round(Number(kind?.sell_price ?? one.price) * 100)
  return { one, kind, num, price }
}

export function orderOf(prodata: string) {
  const { one, kind, num, price } = wanted(prodata)
  const { id, bid, name, pic, yuyue_model, yy_date, starttime, endtime, workerinfo } = classRow(one)
  // Stays 0 for a class on a fixed day, whose refund goes by yuyue_model instead.
  const counted = yuyue_model === 2 ? num : 0
  return {
    bid,
    proid: id,
    proname: name,
    propic: pic,
    ggname: kind?.name ?? '',
    sell_price: fromCents(price),
    yuyue_model,
    workerinfo,
    yy_time: starttime && `${yy_date} ${starttime}~${endtime}`,
    kechengnum: counted,
    surpluskechengnum: counted,
    totalprice: fromCents(price * num),
  }
}

export const { endpoints, place } = lineOrders({
  name: 'yueke',
  folder: '/pagesExt/yueke',
  samples: ({ nickname: linkman, tel }) => [
    { ...orderOf('2,1,10'), linkman, tel, status: 1 },
    { ...orderOf('4,,1'), linkman, tel, status: 3 },
  ],
  // A class takes place before somebody looks at it again; lessons go on as their coach sets them.
  next(order) {
    if (order.status === 1 && order.yuyue_model === 1) order.status = 3
  },
})

export const ownOrder = (ask: Ask) => namedOrder(ask, 'yueke')
