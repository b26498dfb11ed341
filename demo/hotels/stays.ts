import type { Fields } from '../ask'
import { isRegular, type Member } from '../members'
import { lineOrders } from '../orders/line-orders'
import { payBack } from '../payment/pay-back'
import { dayText, now, secondsOf, timeText } from '../texts'

/** What a new booking has beside its room and price. */
const booked = { isbefore: 0, isrefund: 1, yajin_refund_status: 0 }

/** A stay of last week, whose deposit hasn't been asked back. */
const sample: Fields = {
  ...booked,
  hotelid: 2,
  hotel: { name: '青芝坞山间小院（植物园店）', comment: 1, tel: '0571-00000202' },
  title: '竹影榻榻米',
  proname: '青芝坞山间小院（植物园店） 竹影榻榻米',
  pic: '/upload/room-tatami.svg',
  totalnum: 1,
  in_date: dayText(-7),
  leave_date: dayText(-6),
  daycount: 1,
  linkman: '林小满',
  use_money: 0,
  leftmoney: '268.00',
  sell_price: '268.00',
  yajin_money: '200.00',
  fuwu_money: '0.00',
  createtime: `${dayText(-9)} 20:15:00`,
  paytime: `${dayText(-9)} 20:16:10`,
  paytypeid: 1,
  paytype: '余额支付',
}

/** How it stands with the deposit that a guest wants back. */
export const depositOf = (order: Fields) => ({
  refund_status: order.yajin_refund_status,
  apply_time: order.yajin_apply_time,
  refund_time: order.yajin_refund_time,
  refund_reason: order.yajin_remark,
})

/** One night, so many days from now. */
const nightIn = (days: number) => ({ in_date: dayText(days), leave_date: dayText(days + 1) })

/** A stay has the times of what has happened by then. */
function stayAt(status: number, its: Fields = {}) {
  const stay = { ...sample, ...its }
  return {
    ...stay,
    bid: 0,
    totalprice: '468.00',
    status,
    confirm_time: status > 1 ? secondsOf(`${dayText(-8)} 09:30:00`) : undefined,
    daodian_time: status > 2 ? `${stay.in_date} 15:20:00` : undefined,
    collect_time: status > 3 ? `${stay.leave_date} 11:10:00` : undefined,
  }
}

const samplesOf = (member: Member) =>
  isRegular(member)
    ? [
        stayAt(1, nightIn(3)),
        stayAt(2, nightIn(0)),
        stayAt(3, nightIn(-1)),
        stayAt(4, { yajin_refund_status: 1, yajin_apply_time: now() }),
      ]
    : [stayAt(4)]

/** 0 unpaid, 1 to be confirmed, 2 confirmed, 3 arrived, 4 departed, -1 closed. */
export const { endpoints, place: placeStay } = lineOrders({
  name: 'hotel',
  folder: '/hotel/order',
  samples: samplesOf,
  list: {
    text: {},
    moneyunit: '元',
    set: { yajin_desc: '退房检查无损坏后，押金在 1 到 3 个工作日内原路退回。' },
  },
  over: [-1],
  late: 3,
  refunded: (order) => order.undo?.(),
  next(order, member) {
    const times = {
      1: { confirm_time: now() },
      2: { daodian_time: timeText() },
      3: { collect_time: timeText() },
    }
    const time = times[order.status as 1]
    if (time) Object.assign(order, time, { status: order.status + 1 })
    else if (order.yajin_refund_status === 1) {
      Object.assign(order, { yajin_refund_status: 2, yajin_refund_time: timeText() })
      payBack(member, order, Number(order.yajin_money), '押金退回')
    }
  },
})

export const place: typeof placeStay = (member, ...orders) =>
  placeStay(member, ...orders.map((order) => ({ ...booked, ...order })))
