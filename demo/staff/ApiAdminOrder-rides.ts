import { type AnswerOf, type Ask, type Fields } from '../ask'
import { jobs, openJob, takeJob, type Place, type Worker } from '../field-work/jobs'
import { merchants } from '../merchants/merchants'
import { stores } from '../merchants/stores'
import { heldOrder, type HeldOrder } from '../orders/all-orders'
import { checkSendable } from './order-answers'
import { now, secondsOf, timeText } from '../texts'

/** Who rides for the operator. Merchants leave it to whoever is first. */
const riders: Worker[] = [
  { id: 1, realname: '陈师傅', tel: '0571-00000166', latitude: 0, longitude: 0 },
  { id: 2, realname: '欧阳师傅', tel: '0571-00000167', latitude: 0, longitude: 0 },
]

const isUnderWay = ({ status }: { status: number }) => status > 0 && status < 4

/** "shop_order" names an order of the shop. */
const toBring = (ask: Ask) => heldOrder(ask, String(ask.data.type).replace('_order', ''))

export function getpeisonguser(ask: Ask): AnswerOf<'ApiAdminOrder/getpeisonguser'> {
  const { order } = toBring(ask)
  const peisonguser = riders.map(({ id, realname, tel }) => {
    const dan = jobs.rows.filter((job) => job.worker?.id === id && isUnderWay(job)).length
    return { id, realname, tel, dan, title: `${realname} ${tel}（配送中${dan}单）` }
  })
  return { status: 1, peisonguser, paidantype: order.bid ? 2 : 1, psfee: '8.00', ticheng: '6.00' }
}

export function peisong(ask: Ask) {
  const { psid, myt_shop_id } = ask.data
  const held = ready(ask)
  if (myt_shop_id !== undefined) return bring(held, '麦芽田骑手')
  const job = openJob(rideFor(held))
  const rider = riders.find(({ id }) => id === Number(psid))
  if (rider) takeJob(job.id, { ...rider, latitude: job.from.latitude, longitude: job.from.longitude })
  Object.assign(held.order, { jobid: job.id })
  return bring(held)
}

export const peisongWx = (ask: Ask) => bring(ready(ask), '即时配送骑手')

function ready(ask: Ask): HeldOrder {
  const held = toBring(ask)
  checkSendable(held.order)
  return held
}

function bring({ order }: HeldOrder, by = '') {
  const express_no = `PS${order.ordernum.slice(-12)}`
  Object.assign(order, { status: 2, express_com: '同城配送', express_no, send_time: timeText() })
  return { status: 1, msg: by ? `派单成功，${by}即将上门取货` : '派单成功' }
}

function rideFor({ type, order, member }: HeldOrder): Parameters<typeof openJob>[0] {
  const { bid, ordernum, linkman, tel, area = '', address = '', prolist = [] } = order as Fields
  const from: Place = { tel: '', address: '', ...(merchants.find(({ id }) => id === bid) ?? stores[0]) }
  const { latitude, longitude } = from
  const to = { name: linkman, tel, address: `${area}${address}`, latitude: latitude + 0.012, longitude }
  const { createtime, paytime, paytype, freight_price, product_price, totalprice } = order
  const told = { paytype, freight_price, product_price, totalprice }
  return {
    crew: 'riders',
    type: `${type}_order`,
    ordernum,
    customer: member,
    from,
    to,
    prolist,
    ticheng: 6,
    yujitime: now() + 2400,
    more: { createtime: secondsOf(createtime), paytime: secondsOf(paytime), ...told },
  }
}
