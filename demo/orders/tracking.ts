import { refuse, type Fields } from '../ask'
import { rideOf, watchRide } from '../field-work/rides'
import { merchants } from '../merchants/merchants'
import { stores } from '../merchants/stores'
import { secondsOf, timeText } from '../texts'

export const couriers = ['青鸟速递', '飞鱼快运', '山河物流']

/** By freight there is a note in place of a trace. */
export const freight = '货运托运'

/** Where the goods of an order are: with a rider, or what the courier wrote down. */
export function tracking(express_com: string, sent?: Fields) {
  if (express_com === freight) return { status: 1, datalist: sent?.consignment ?? {} }
  if (express_com === '同城配送') return { status: 1, ...ride(sent) }
  const steps = ['包裹已到达杭州文三路营业点，快递员准备派送', '包裹已离开杭州转运中心', '已揽收，发往杭州']
  const start = sent ? secondsOf(sent.send_time ?? sent.createtime) : 0
  const datalist = steps
    .map((context, place) => ({ context, at: new Date((start + (steps.length - place) * 7200) * 1000) }))
    .filter(({ at }, place) => place === steps.length - 1 || at <= new Date())
    .map(({ context, at }) => ({ context, time: timeText(at) }))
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
      starttime: secondsOf(order.createtime) + 600,
      quhuotime: secondsOf(order.createtime) + 1500,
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
