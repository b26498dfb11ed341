import { refuse, type Fields } from '../ask'
import { lastState, stepJob, type Job } from '../field-work/jobs'
import { rideOf, watchRide } from '../field-work/rides'
import { merchants } from '../merchants/merchants'
import { stores } from '../merchants/stores'
import { now, secondsOf, timeText } from '../texts'

export const couriers = ['青鸟速递', '飞鱼快运', '山河物流']

/** By freight there is a note in place of a trace. */
export const freight = '货运托运'

/** Where the goods of an order are: with a rider, or what the courier wrote down. */
export function tracking(express_com: string, sent?: Fields) {
  if (express_com === freight) return { status: 1, datalist: sent?.consignment ?? {} }
  if (express_com === '同城配送') return { status: 1, ...ride(sent) }
  return { status: 1, datalist: traceOf(sent) }
}

export const traceOf = (sent?: Fields) =>
  sent ? traceSince(secondsOf(sent.send_time ?? sent.createtime)) : []

/** Couriers of the demo are fast. */
const pace = 20
const steps = ['快递员已揽收', '包裹已离开发件地转运中心', '包裹已到达收件地，快递员正在派送', '包裹已送达']

/** What the courier has written down by now of a parcel that was taken in at this moment, the newest first. */
export function traceSince(start: number) {
  return steps
    .map((context, place) => ({ context, at: start + place * pace }))
    .filter(({ at }) => at <= now())
    .map(({ context, at }) => ({ context, time: timeText(new Date(at * 1000)) }))
    .reverse()
}

export const isThere = (trace: ReturnType<typeof traceSince>) => trace.length === steps.length

/** Whether a buyer can have what was sent to them. */
export function hasArrived({ status, freight_type, jobid, send_time }: Fields): boolean {
  // What waits at a store, and what is no parcel, is there at once.
  if (status !== 2 || [3, 4].includes(Number(freight_type))) return status === 2 || status === 8
  const sent = secondsOf(send_time)
  return jobid ? isBrought(watchRide(jobid), sent) : isThere(traceSince(sent))
}

/** The demo's own rider has come after some minutes, also where nobody has followed them. */
function isBrought(job: Job, sent: number): boolean {
  const { worker } = job
  const isOwn = !!worker && !worker.member && now() - sent > 9 * pace
  while (isOwn && job.status < lastState.riders) stepJob(job.id, worker, job.status + 1)
  return job.status === lastState.riders
}

function ride(order?: Fields): Fields {
  if (!order) return refuse('没有配送信息')
  if (order.jobid) return rideOf(watchRide(order.jobid))
  const shop = merchants.find(({ id }) => id === order.bid) ?? stores[0]
  const { name, address, tel, latitude, longitude } = shop
  // Most lines sell one product an order.
  const { proname, propic: pic, ggname, sell_price, num } = order
  const prolist: Fields[] = order.prolist ?? [{ name: proname, pic, ggname, sell_price, num }]
  const sent = secondsOf(order.send_time ?? order.createtime)
  const isDone = order.status === 3 || hasArrived(order)
  return {
    psorder: {
      id: order.id,
      status: isDone ? 4 : 3,
      psid: 1,
      leftminute: 18,
      juli: 1.2,
      juli_unit: 'km',
      juli2: 2.6,
      juli2_unit: 'km',
      starttime: sent,
      quhuotime: sent,
      endtime: isDone ? sent + (steps.length - 1) * pace : 0,
    },
    psuser: {
      realname: '陈师傅',
      tel: '0571-00000166',
      latitude: latitude + 0.004,
      longitude: longitude + 0.006,
    },
    binfo: { name, address, tel, latitude, longitude },
    orderinfo: {
      ordernum: order.ordernum,
      createtime: secondsOf(order.createtime),
      paytime: secondsOf(order.createtime) + 60,
      paytype: order.paytype,
      freight_price: order.freight_price,
      product_price: order.product_price,
      totalprice: order.totalprice,
      address: `${order.area}${order.address}`,
      latitude: latitude + 0.007,
      longitude: longitude - 0.006,
      procount: prolist.reduce((sum, { num }) => sum + num, 0),
    },
    prolist,
  }
}
