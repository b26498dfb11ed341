import { chargeExtra } from '../field-work/extra-charge'
import { cancelJob, jobs, openJob, watchJob, type Job, type Place, type Worker } from '../field-work/jobs'
import type { Member } from '../members'
import { merchants, sellerOf } from '../merchants/merchants'
import type { LineOrder } from '../orders/line-orders'
import { now, secondsOf } from '../texts'
import { masterAtWork } from './masters'
import { depot, helpers, helpersFor, services } from './services'

/** The job of a booking, once it is paid. */
export const jobOf = ({ worker_orderid }: LineOrder) => jobs.rows.find(({ id }) => id === worker_orderid)

/** A paid booking waits for somebody to take it. */
export function findStaff(order: LineOrder, member: Member) {
  order.worker_orderid = openJob(jobFor(order, member)).id
}

/** Its customer looks at a booking: the demo's own staff goes on with what no member does. */
export function watchBooking(order: LineOrder, member: Member) {
  if (order.status === 0) return
  const job = jobOf(order) ?? (order.status < 4 ? sampleJob(order, member) : undefined)
  if (job && order.status === 4) cancelJob(job)
  else if (job) watchJob(job, helperFor(order))
}

function jobFor(order: LineOrder, customer: Member): Parameters<typeof openJob>[0] {
  const { fwtype, linkman = '', tel = '', area = '', address = '' } = order
  const from = placeOf(order.bid)
  const { latitude = from.latitude + 0.012, longitude = from.longitude + 0.016 } = order
  const visited = { address: `${area}${address}`, latitude, longitude }
  return {
    crew: 'staff',
    type: 'yuyue_order',
    ordernum: order.ordernum,
    customer,
    from,
    to: { ...(fwtype === 2 ? visited : from), name: linkman, tel },
    prolist: [
      {
        name: order.proname,
        pic: order.propic,
        ggname: order.ggname,
        sell_price: order.product_price,
        num: order.num,
      },
    ],
    ticheng: Math.round(Number(order.product_price) * 0.7),
    yujitime: order.yujitime ?? now() + 7200,
    more: { fwtype, yydate: order.yy_time },
    changed: (job) => follow(order, job, customer),
  }
}

function placeOf(bid: number): Place {
  const { name, tel = '', address = '浙江省杭州市上城区清波街 88 号' } = sellerOf(bid)
  const { latitude, longitude } = merchants.find(({ id }) => id === bid) ?? depot
  return { name, tel, address, latitude, longitude }
}

/** The order goes on with its job, and isn't complete before all of it is paid. */
function follow(order: LineOrder, job: Job, customer: Member) {
  if (order.status === 4) return
  if (job.status === 10) {
    order.status = 1
    findStaff(order, customer)
    return
  }
  const extra = services.find(({ id }) => id === order.proid)?.extra
  if (extra && job.status > 1 && !job.worker?.member && !job.more.addprice) chargeExtra(job, extra)
  // Who has taken it still has to come.
  order.status = job.status < 2 ? 1 : job.status === 3 && !owes(order) ? 3 : 2
}

/** What is left of its price, or what the staff has asked for on top. */
function owes(order: LineOrder): boolean {
  const isBalanceDue = Number(order.balance_price) > 0 && !order.balance_pay_status
  return isBalanceDue || jobOf(order)?.more.addmoneystatus === 0
}

/** Who was chosen, or somebody of the trade. */
export function helperFor({ worker_id, proid }: LineOrder): Omit<Worker, 'latitude' | 'longitude'> {
  const service = services.find(({ id }) => id === proid)
  const [own = helpers[0]] = service ? helpersFor(service) : []
  return helpers.find(({ id }) => id === worker_id) ?? masterAtWork(worker_id) ?? own
}

/** The job of an order that was there from the beginning. */
function sampleJob(order: LineOrder, member: Member): Job {
  const job = jobs.add({ ...jobFor(order, member), createtime: now(), status: 0, times: {} })
  order.worker_orderid = job.id
  if (order.status === 1) return job
  const { latitude, longitude } = job.to
  job.worker = { ...helperFor(order), latitude, longitude }
  job.status = order.status
  job.createtime = secondsOf(order.createtime) + 600
  for (let step = 1; step <= job.status; step++) job.times[step] = job.createtime + step * 1800
  return job
}
