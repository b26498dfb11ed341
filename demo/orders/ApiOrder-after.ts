import { memberOf, refuse, type Ask, type Fields } from '../ask'
import { merchants, stores } from '../goods/goods'
import { timeText } from '../texts'
import type { Order } from './orders'
import { ordersOf } from './sample-orders'
import { sellerOf } from '../merchants/seller'

function mine(ask: Ask): Order[] {
  return ordersOf(memberOf(ask))
}

const seconds = (text: string) => Math.round(new Date(`${text.replace(' ', 'T')}+08:00`).getTime() / 1000)

/** Where the goods are: with a rider, or what the courier wrote down. */
export function logistics(ask: Ask) {
  const { express_com, express_no } = ask.data
  if (express_com === '同城配送')
    return { status: 1, ...ride(mine(ask).find((order) => order.express_com === express_com)) }
  const sent = mine(ask).find((order) => `${order.express_no}${order.express_content}`.includes(express_no))
  const steps = ['包裹已到达杭州文三路营业点，快递员准备派送', '包裹已离开杭州转运中心', '已揽收，发往杭州']
  const start = sent ? seconds(sent.send_time ?? sent.createtime) : 0
  const datalist = steps.map((context, place) => ({
    time: timeText(new Date((start + (steps.length - place) * 7200) * 1000)),
    context,
  }))
  return { status: 1, datalist: sent ? datalist : [] }
}

function ride(order?: Order): Fields {
  if (!order) return refuse('没有配送信息')
  const shop = merchants.find(({ id }) => id === order.bid) ?? stores[0]
  const { name, address, tel, latitude, longitude } = shop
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
      procount: order.prolist.reduce((sum, { num }) => sum + num, 0),
    },
    prolist: order.prolist,
  }
}

type Reviewed = { review?: Fields }

/** The review that there is, or, when one is sent, its keeping. */
function review(kept: Reviewed & Fields, { data }: Ask, mark: string, also: Fields = {}): Fields {
  if (data.score === undefined) return { status: 1, comment: kept.review ?? '', ...also }
  if (kept.review) refuse('已经评价过了')
  if (!(data.score >= 1 && data.score <= 5)) refuse('请先打分')
  kept.review = { id: 1, score: data.score, content: data.content, content_pic: data.content_pic }
  kept[mark] = 1
  return { status: 1, msg: '评价成功' }
}

export function comment(ask: Ask) {
  const lines = mine(ask).flatMap(({ prolist }) => prolist)
  const og = lines.find(({ id }) => id === Number(ask.data.ogid)) ?? refuse('订单商品不存在')
  return review(og, ask, 'iscomment', { og })
}

export function commentdp(ask: Ask) {
  const order = mine(ask).find(({ id }) => id === Number(ask.data.orderid)) ?? refuse('订单不存在')
  return review(order, ask, 'iscommentdp')
}

const rides = new Map<string, Reviewed & Fields>()

export function commentps(ask: Ask) {
  const id = String(ask.data.id)
  if (!rides.has(id)) rides.set(id, {})
  return review(rides.get(id)!, ask, 'iscomment')
}

export function invoice(ask: Ask) {
  const order = mine(ask).find(({ id }) => id === Number(ask.data.orderid))
  if (!order?.invoice) return refuse('该订单没有申请发票')
  return { status: 1, invoice: order.invoice, state: `${sellerOf(order.bid).name}开票中` }
}

export function uploadcard(ask: Ask) {
  const order = mine(ask).find(({ id }) => id === Number(ask.data.orderid)) ?? refuse('订单不存在')
  const { realname, usercard, pics } = ask.data
  if (realname === undefined) return { status: 1, data: order.card }
  Object.assign(order, { card: { realname, usercard, pics }, isNeedCard: 0 })
  return { status: 1, msg: '提交成功' }
}
