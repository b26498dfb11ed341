/*
 * Hands orders that have left the kitchen to riders and lets customers follow them. `sendRider`
 * ties order and job both ways: the order keeps the job's id, and the job's `changed` moves the
 * order on. `trackingIn` finds an order by its delivery number, finds its job or opens one, and
 * answers with the state of the ride.
 */
import { memberOf, refuse, type Ask, type Fields } from '../ask'
import { jobs, openJob, type Job, type Place } from '../field-work/jobs'
import { ownRider, rideOf, watchRide } from '../field-work/rides'
import type { Member } from '../members'
import { restaurants } from '../merchants/merchants'
import { lineOrdersOf, type LineOrder } from '../orders/line-orders'
import { complete } from '../orders/order'
import { now, secondsOf } from '../texts'

/**
 * Times count in seconds here, so `30 * minutes` is 1800.
 */
const minutes = 60

/** The rider's job for an order that has left the kitchen. */
export function sendRider(order: LineOrder, member: Member): Job {
  // An order that is sent again keeps its number. A new one takes the last 12 characters of the
  // order number: "2026050112345678" gives "PS050112345678".
  const express_no = order.express_no ?? `PS${order.ordernum.slice(-12)}`
  // `trackingIn` compares with this very text, so the two must stay alike.
  Object.assign(order, { express_com: '同城配送', express_no })
  const job = openJob({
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
    yujitime: now() + 30 * minutes,
    more: factsOf(order),
    // A job acts on its order only while that is at status 2. Job status 4 completes the order; 10
    // opens a new job, whose id replaces the old one on the order.
    changed({ status }) {
      if (order.status !== 2) return
      if (status === 4) complete(order, member)
      // Whoever was on the way has given it up.
      else if (status === 10) sendRider(order, member)
    },
  })
  // The staff's view of an order finds the rider through this id.
  order.jobid = job.id
  return job
}

function kitchenOf(bid: number): Place {
  // The `!` relies on `bid` being that of a listed restaurant; any other would throw here.
  const { name, tel = '', address = '', latitude, longitude } = restaurants.find(({ id }) => id === bid)!
  return { name, tel, address, latitude, longitude }
}

/** What rider and customer are told of the order beside its dishes. */
function factsOf(order: LineOrder): Fields {
  const { paytype, freight_price, product_price, totalprice, message } = order
  const times = { createtime: secondsOf(order.createtime), paytime: secondsOf(order.paytime) }
  return { ...times, paytype, freight_price, product_price, totalprice, message }
}

/** Where the asked order is. The demo's rider goes on while somebody looks. */
export function trackingIn(line: string) {
  return (ask: Ask) => {
    const { express_com, express_no } = ask.data
    // Orders sent in another way get an empty list and no refusal.
    if (express_com !== '同城配送') return { status: 1, datalist: [] }
    // Without the check for `express_no`, a request that lacks it would match the first order that
    // has none either.
    const order = lineOrdersOf(ask, line).find((order) => express_no && order.express_no === express_no)
    const job = jobOf(order ?? refuse('没有配送信息'), memberOf(ask))
    return { status: 1, ...rideOf(watchRide(job.id)) }
  }
}

/** The samples were sent before anybody looked; some have arrived. */
function jobOf(order: LineOrder, member: Member): Job {
  const known = jobs.rows.find(({ ordernum }) => ordernum === order.ordernum)
  const job = known ?? sendRider(order, member)
  // Only an order that has arrived without a job goes on from here; its new job is then filled in
  // as finished.
  if (known || order.status !== 3) return job
  const start = now() - 60 * minutes
  // The ride began an hour ago and its steps follow after 8, 15 and 28 minutes, so it ended 32
  // minutes ago, with the rider standing at the customer's address.
  const times = { 1: start, 2: start + 8 * minutes, 3: start + 15 * minutes, 4: start + 28 * minutes }
  const { latitude, longitude } = job.to
  const worker = { ...ownRider, latitude, longitude }
  return Object.assign(job, { status: 4, worker, times })
}
