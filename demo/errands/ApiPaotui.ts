/*
 * Takes errands from quote to delivery. `count_price` quotes, `create` prices again and places an
 * order, and once that is paid callRider opens a job for the riders. The job's `changed` callback
 * then writes its progress back to the order, and `jobid` ties the two together for cancelling and
 * watching. The list and the detail view move the rides on before they answer.
 */
import { addresses } from '../addresses/addresses'
import { knownPlaces } from '../addresses/known-places'
import { memberOf, refuse, type AnswerOf, type Ask, type Fields } from '../ask'
import { cancelJob, jobs, openJob } from '../field-work/jobs'
import { watchRide } from '../field-work/rides'
import type { Member } from '../members'
import { nearestFirst } from '../merchants/distance'
import { lineOrders, lineOrdersOf, namedOrder, type LineOrder } from '../orders/line-orders'
import { payBack } from '../payment/pay-back'
import { hourNow, priceOf } from './prices'
import { now } from '../texts'

/**
 * callRider can be named here before its definition because function declarations are hoisted.
 */
const { place, endpoints } = lineOrders({ name: 'paotui', folder: '/pagesExt/paotui', paid: callRider })
export const { closeOrder, delOrder } = endpoints

const days = ['今天', '明天', '后天']
const atOnce = '立即取件'

function timesOf(day: string): Fields {
  // Today begins with the next full hour, other days at 8, and the last hour offered is 22. At 14
  // o'clock today gives 15 to 22; from 22 o'clock on no hours are left and only immediate pickup
  // remains.
  const first = day === days[0] ? hourNow() + 1 : 8
  const hours = Array.from({ length: Math.max(0, 23 - first) }, (_, hour) =>
    String(first + hour).padStart(2, '0'),
  )
  return {
    hourList: day === days[0] ? [atOnce, ...hours] : hours,
    minuteList: ['00', '10', '20', '30', '40', '50'],
  }
}

export function index(ask: Ask): AnswerOf<'ApiPaotui/index'> {
  memberOf(ask)
  const content =
    '<p>3 公里内 8 元起，每增加 1 公里加 2 元；超过 5 公斤每公斤加 2 元；22 点至次日 7 点加收 5 元。</p>' +
    '<p>现金、证件和易碎品请不要交给跑腿。</p>'
  const data = { show_detail: 1, show_weight: 1, content, pic: '', dayList: days, ...timesOf(days[0]) }
  return { status: 1, data }
}

export const get_timelist = ({ data }: Ask): AnswerOf<'ApiPaotui/get_timelist'> => ({
  status: 1,
  data: timesOf(data.dayVal),
})

export function get_address(ask: Ask): AnswerOf<'ApiPaotui/get_address'> {
  const { latitude, longitude } = ask.data
  // The position in the request is matched to the nearest known place, and that place's address is
  // what comes back.
  const [nearest] = nearestFirst(knownPlaces, ask)
  // A place without a distance is refused just like one more than 50 away; parseFloat reads the
  // number at the start of the text.
  if (!nearest.distance || parseFloat(nearest.distance) > 50) refuse('该位置暂未开通跑腿服务')
  const { area, address, name } = nearest
  // `area` is parted by commas with the district third. It is taken out of the street address
  // below.
  const [, , district] = area.split(',')
  return {
    status: 1,
    data: {
      address: area.replaceAll(',', ''),
      formatted_addresses: address.replace(district, '') + name,
      latitude,
      longitude,
    },
  }
}

/**
 * Uses the same priceOf as `create`, so equal input in the same hour gives an equal price.
 * `isTooFar` is kept out of the answer.
 */
export function count_price({ data }: Ask): AnswerOf<'ApiPaotui/count_price'> {
  const { isTooFar, ...price } = priceOf(data)
  if (isTooFar) refuse('距离太远，暂时送不到')
  return { status: 1, ...price }
}

export function create(ask: Ask) {
  const { data } = ask
  const member = memberOf(ask)
  // Both ends must be among the member's own saved addresses.
  for (const end of ['take', 'send']) addresses.of(member).find(data[`${end}_id`], '请选择已保存的地址')
  // The price is worked out again from the errand's data; a total sent with the request is not
  // used.
  const { isTooFar, price, distance_fee, tip_fee } = priceOf(data)
  if (isTooFar) refuse('距离太远，暂时送不到')
  const { dayVal, hourVal, minuteVal } = data
  // The copied `take_` and `send_` fields come first, so the fixed fields after them win if names
  // clash. A chosen time becomes text such as "明天 09:30"; without an hour it is immediate pickup.
  const payorderid = place(member, {
    ...Object.fromEntries(Object.entries(data).filter(([key]) => /^(take|send)_/.test(key))),
    bid: 0,
    // A rider takes it further, not the shop.
    waits: true,
    freight_type: 2,
    name: data.name || '物品',
    pic: data.pic,
    weight: data.weight,
    message: data.remark,
    expect_take_time: hourVal ? `${dayVal} ${hourVal}:${minuteVal}` : atOnce,
    distance_fee: distance_fee.toFixed(2),
    tip_fee: tip_fee.toFixed(2),
    totalprice: price,
  })
  return { status: 1, payorderid }
}

/** Whoever takes it: its order follows. */
function callRider(order: LineOrder, customer: Member) {
  // Gathers the prefixed fields of one end of the way into the shape that the job wants.
  const end = (name: 'take' | 'send') => ({
    name: order[`${name}_name`],
    tel: order[`${name}_tel`],
    address: order[`${name}_area`] + order[`${name}_address`],
    latitude: Number(order[`${name}_latitude`]),
    longitude: Number(order[`${name}_longitude`]),
  })
  const { ordernum, totalprice, message, expect_take_time, pic, take_tel, send_tel } = order
  // The rider's share is 80 percent of the distance fee, 9.60 of 12.00 for instance, with the tip
  // passed on separately and in full.
  const job = openJob({
    crew: 'riders',
    type: 'paotui_order',
    ordernum,
    customer,
    from: end('take'),
    to: end('send'),
    prolist: [{ name: order.name, num: 1 }],
    ticheng: Number(order.distance_fee) * 0.8,
    tip_fee: Number(order.tip_fee),
    yujitime: now() + 3600,
    more: {
      totalprice,
      freight_price: totalprice,
      message,
      expect_take_time,
      pic,
      take_tel,
      send_tel,
      paytime: now(),
    },
    // Job status 10 turns the order to 4 and job status 4 turns it to 3; all others make it 2,
    // which also ends the right to cancel in `quxiao`.
    changed({ status }) {
      order.status = status === 10 ? 4 : status === 4 ? 3 : 2
    },
  })
  // `quxiao` and `goOn` find the job by this id.
  Object.assign(order, { jobid: job.id, express_com: '同城配送', express_no: ordernum })
}

/** Until a rider takes it, a paid errand is given back at once. */
export function quxiao(ask: Ask) {
  const order = namedOrder(ask, 'paotui')
  if (order.status !== 1) refuse('骑手已接单，不能取消')
  // The job is cancelled before the refund, so an error here means that no money is returned.
  cancelJob(jobs.find(order.jobid))
  payBack(memberOf(ask), order, Number(order.totalprice), '取消订单')
  return { status: 1, msg: '订单已取消，款项已退回' }
}

function goOn(ask: Ask) {
  // Orders that have not been paid have no job to watch.
  for (const { jobid } of lineOrdersOf(ask, 'paotui')) if (jobid) watchRide(jobid)
}

export function orderlist(ask: Ask) {
  // Has to come first, or the answer would show the status from before the ride moved on.
  goOn(ask)
  return endpoints.orderlist(ask)
}

export function orderdetail(ask: Ask) {
  goOn(ask)
  return endpoints.orderdetail(ask)
}
