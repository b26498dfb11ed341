import { pageOf, type Ask } from '../ask'
import { qrPicture } from '../drawings/qr'
import { sellerOf } from '../merchants/merchants'
import { ofMember } from '../records'

interface FreeOrder {
  id: number
  ordernum: string
  bid: number
  /** 0 to be used, 1 used. */
  status: 0 | 1
  proname: string
  propic: string
  num: number
  totalprice: string
  /** When its owner has first seen it. */
  seen?: number
}

const orders = ofMember<FreeOrder>(() => [
  {
    ordernum: 'MD202612210007',
    bid: 1,
    status: 0,
    proname: '手工桂花糕免单券：凭券到店领取八块装礼盒一份',
    propic: '/upload/cake.svg',
    num: 1,
    totalprice: '0.00',
  },
  {
    ordernum: 'MD202611110002',
    bid: 0,
    status: 1,
    proname: '大豆蜡香薰蜡烛',
    propic: '/upload/candle.svg',
    num: 2,
    totalprice: '0.00',
  },
])

/** Long enough to have the code scanned. */
const timeAtTheShop = 30_000

export function orderlist(ask: Ask) {
  const { st = 'all', keyword = '' } = ask.data
  const { rows } = orders.of(ask)
  for (const order of rows) {
    order.seen ??= Date.now()
    if (Date.now() - order.seen > timeAtTheShop) order.status = 1
  }
  const found = rows.filter(
    ({ status, proname }) => (st === 'all' || status === Number(st)) && proname.includes(keyword),
  )
  const shown = pageOf(found, ask).map((order) => ({
    ...order,
    binfo: sellerOf(order.bid),
    hexiao_qr: order.status ? '' : qrPicture(`/admin/hexiao/hexiao?type=miandan&co=${order.ordernum}`),
  }))
  return { status: 1, datalist: shown }
}
