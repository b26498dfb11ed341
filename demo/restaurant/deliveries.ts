import { refuse, type Ask, type Fields } from '../ask'
import { jobs, openJob, seconds, watchJob, type Job, type Place } from '../fieldwork/jobs'
import type { Member } from '../members'
import { restaurants } from '../merchants/merchants'
import { lineOrdersOf, type LineOrder } from '../orders/line-orders'

/** Brings what no member has taken on. */
const rider = { id: 1, realname: '陈师傅', tel: '0571-00000166' }

const minutes = 60

/** The rider's job for an order that has left the kitchen. */
export function sendRider(order: LineOrder, member: Member): Job {
  const express_no = order.express_no ?? `PS${order.ordernum.slice(-12)}`
  Object.assign(order, { express_com: '同城配送', express_no })
  return openJob({
    crew: 'riders',
    type: 'restaurant_takeaway_order',
    ordernum: order.ordernum,
    customer: member,
    from: kitchenOf(order.bid),
    to: {
      name: order.linkman,
      tel: order.tel,
      address: `${order.area}${order.address}`,
      latitude: Number(order.latitude) || 30.2535,
      longitude: Number(order.longitude) || 120.1642,
    },
    prolist: order.prolist,
    ticheng: 6,
    yujitime: seconds() + 30 * minutes,
    more: {},
    changed({ status }) {
      // Who pays at the door has taken it by paying.
      if (status === 4 && order.paytypeid === 4) order.status = 3
    },
  })
}

function kitchenOf(bid: number): Place {
  const { name, tel = '', address = '', latitude, longitude } = restaurants.find(({ id }) => id === bid)!
  return { name, tel, address, latitude, longitude }
}

/** Where the asked order is. The demo's rider goes on while somebody looks. */
export function trackingIn(line: string) {
  return (ask: Ask) => {
    const { express_com, express_no } = ask.data
    const order = lineOrdersOf(ask, line).find((order) => express_no && order.express_no === express_no)
    if (express_com !== '同城配送') return { status: 1, datalist: [] }
    if (!order) return refuse('没有配送信息')
    const job = watchJob(jobOf(order, ask.session.member!), rider)
    return { status: 1, ...trackingOf(job), orderinfo: orderInfo(order, job), prolist: order.prolist }
  }
}

/** The samples were sent before anybody looked; some have arrived. */
function jobOf(order: LineOrder, member: Member): Job {
  const known = jobs.rows.find(({ ordernum }) => ordernum === order.ordernum)
  const job = known ?? sendRider(order, member)
  if (known || order.status !== 3) return job
  const { latitude, longitude } = job.to
  const start = seconds() - 60 * minutes
  const times = { 1: start, 2: start + 8 * minutes, 3: start + 15 * minutes, 4: start + 28 * minutes }
  return Object.assign(job, { status: 4, worker: { ...rider, latitude, longitude }, times })
}

function trackingOf({ id, status, worker, from, to, times, yujitime }: Job): Fields {
  const { name, tel, address, latitude, longitude } = from
  return {
    psorder: {
      id,
      status,
      psid: worker?.id ?? 0,
      yujitime,
      leftminute: Math.ceil((yujitime - seconds()) / minutes),
      juli: distance(worker ?? to, from),
      juli_unit: 'km',
      juli2: distance(worker ?? from, to),
      juli2_unit: 'km',
      starttime: times[1] ?? 0,
      daodiantime: times[2] ?? 0,
      quhuotime: times[3] ?? 0,
      endtime: times[4] ?? 0,
    },
    psuser: worker
      ? { realname: worker.realname, tel: worker.tel, latitude: worker.latitude, longitude: worker.longitude }
      : {},
    binfo: { name, tel, address, latitude, longitude },
  }
}

type Point = Pick<Place, 'latitude' | 'longitude'>

/** Kilometres, near enough for one town. */
function distance(a: Point, b: Point): string {
  const north = (a.latitude - b.latitude) * 111
  const east = (a.longitude - b.longitude) * 96
  return Math.hypot(north, east).toFixed(1)
}

function orderInfo(order: LineOrder, { to }: Job): Fields {
  const time = (text = '') => (text ? Date.parse(`${text.replace(' ', 'T')}+08:00`) / 1000 : 0)
  const { ordernum, createtime, paytime, paytype, freight_price, product_price, totalprice, message } = order
  return {
    ...{ ordernum, paytype, freight_price, product_price, totalprice, message, procount: order.procount },
    createtime: time(createtime),
    paytime: time(paytime),
    address: to.address,
    latitude: to.latitude,
    longitude: to.longitude,
  }
}
