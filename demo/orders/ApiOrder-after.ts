import { refuse, type Ask, type Endpoint, type Fields } from '../ask'
import { rideOf, watchRide } from '../fieldwork/rides'
import { merchants } from '../merchants/merchants'
import { stores } from '../merchants/stores'
import { timeText } from '../texts'
import { lineOrdersOf } from './line-orders'
import { orders } from './orders'
import { oneOfMember } from '../records'
import { reviewing } from './reviewing'
import { sellerOf } from '../merchants/merchants'

const seconds = (text: string) => Math.round(new Date(`${text.replace(' ', 'T')}+08:00`).getTime() / 1000)

/** Where the goods are: with a rider, or what the courier wrote down. */
export function logistics(ask: Ask) {
  const { express_com, express_no } = ask.data
  const all: Fields[] = [...orders.of(ask).rows, ...lineOrdersOf(ask)]
  const sent = all.find((order) => `${order.express_no}${order.express_content}`.includes(express_no))
  if (express_com === '同城配送') return { status: 1, ...ride(sent) }
  const steps = ['包裹已到达杭州文三路营业点，快递员准备派送', '包裹已离开杭州转运中心', '已揽收，发往杭州']
  const start = sent ? seconds(sent.send_time ?? sent.createtime) : 0
  const datalist = steps.map((context, place) => ({
    time: timeText(new Date((start + (steps.length - place) * 7200) * 1000)),
    context,
  }))
  return { status: 1, datalist: sent ? datalist : [] }
}

function ride(order?: Fields): Fields {
  if (!order) return refuse('没有配送信息')
  if (order.jobid) return rideOf(watchRide(order.jobid))
  const shop = merchants.find(({ id }) => id === order.bid) ?? stores[0]
  const { name, address, tel, latitude, longitude } = shop
  // Most lines sell one product an order.
  const { proname, propic: pic, ggname, sell_price, num } = order
  const prolist: Fields[] = order.prolist ?? [{ name: proname, pic, ggname, sell_price, num }]
  return {
    psorder: {
      id: order.id,
      status: order.status === 3 ? 4 : 3,
      psid: 1,
      leftminute: 18,
      juli: 1.2,
      juli_unit: 'km',
      juli2: 2.6,
      juli2_unit: 'km',
      starttime: seconds(order.createtime) + 600,
      quhuotime: seconds(order.createtime) + 1500,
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
      createtime: seconds(order.createtime),
      paytime: seconds(order.createtime) + 60,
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

export const comment = reviewing((ask) => {
  const lines = orders.of(ask).rows.flatMap(({ prolist }) => prolist)
  return lines.find(({ id }) => id === Number(ask.data.ogid)) ?? refuse('订单商品不存在')
})

export const commentdp = reviewing(
  (ask) => orders.of(ask).find(ask.data.orderid, '订单不存在'),
  'iscommentdp',
)

/** The delivery of an order, by the order's id. */
const rides = oneOfMember((): Record<string, Fields> => ({}))

export const commentps = reviewing((ask) => (rides.of(ask)[ask.data.id] ??= {}))

export function invoice(ask: Ask) {
  const { type = 'shop', orderid } = ask.data
  const all: Fields[] = type === 'shop' ? orders.of(ask).rows : lineOrdersOf(ask, type)
  const order = all.find(({ id }) => id === Number(orderid)) ?? refuse('订单不存在')
  if (!order.invoice) refuse('该订单没有申请发票')
  return { status: 1, invoice: order.invoice, state: `${sellerOf(order.bid).name}开票中` }
}

export const uploadcard: Endpoint = {
  get: (ask) => ({ status: 1, data: orders.of(ask).find(ask.data.orderid, '订单不存在').card }),
  post(ask) {
    const { orderid, realname, usercard, pics } = ask.data
    const card = { realname, usercard, pics }
    orders.of(ask).change(orderid, { card, isNeedCard: 0 }, '订单不存在')
    return { status: 1, msg: '提交成功' }
  },
}
