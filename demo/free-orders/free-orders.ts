import { ofMember } from '../records'

export interface FreeOrder {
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

/** What members have got for nothing. */
export const freeOrders = ofMember<FreeOrder>(() => [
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
