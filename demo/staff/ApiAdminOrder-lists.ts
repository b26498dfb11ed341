import { pageOf, type Ask, type Endpoint, type Fields } from '../ask'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { stores } from '../merchants/stores'
import { allOrders, heldOrder, type HeldOrder } from '../orders/all-orders'
import { timeLeft } from '../orders/order'
import { isTheirs, staffOf, type Workplace } from './staff'

/** Who has bought, as the staff see it. */
export const buyerOf = ({ id: mid, nickname, headimg, tel }: Member): Fields => ({
  ...{ mid, nickname, headimg },
  member: { nickname, headimg, tel },
})

/** An order as lists of the staff show it: with its buyer. */
export const shown = ({ order, member }: HeldOrder): Fields => ({
  ...order,
  ...buyerOf(member),
  binfo: sellerOf(Number(order.bid)),
})

const isUnder = ({ status, refund_status }: Fields, st: string) =>
  st === 'all' || (st === '10' ? refund_status > 0 : status === Number(st) || (st === '1' && status === 8))

const namesIn = ({ order: { ordernum, proname = '', prolist = [] }, member }: HeldOrder) =>
  [ordernum, proname, member.nickname, member.tel, ...prolist.map(({ name }: Fields) => name)].join(' ')

/** The orders that somebody looks after, as far as they are asked for. */
export function ordersFor(own: Workplace, type: string, { data }: Ask): HeldOrder[] {
  const { st = 'all', keyword = '', mid = '' } = data
  return allOrders(type).filter(
    (held) =>
      isTheirs(own, held.order) &&
      isUnder(held.order, String(st)) &&
      (!mid || held.member.id === Number(mid)) &&
      namesIn(held).includes(keyword),
  )
}

const listOf =
  (type: string): Endpoint =>
  (ask: Ask) => {
    const found = ordersFor(staffOf(ask, 'order'), type, ask)
    return { status: 1, datalist: pageOf(found, ask).map(shown), wifiprintAuth: type === 'shop' }
  }

export const couriers = ['青鸟速递', '飞鱼快运', '同城配送']

/** A delivery platform that wants to know more of an order, and the shops that it knows. */
const platform = {
  myt_set: 1,
  myt_shoplist: stores.filter(({ bid }) => !bid).map(({ id, name }) => ({ id, name })),
}

const detailOf =
  (type: string): Endpoint =>
  (ask: Ask) => {
    const held = heldOrder(ask, type)
    const { order } = held
    return {
      status: 1,
      detail: { ...shown(held), ...(type === 'shop' && platform) },
      prolist: order.prolist ?? [],
      storeinfo: stores.find(({ id }) => id === order.mdid) ?? '',
      expressdata: couriers,
      shopset: {},
      codtxt: '货到付款',
      lefttime: timeLeft(order),
    }
  }

export const shoporder = listOf('shop')
export const collageorder = listOf('collage')
export const luckycollageorder = listOf('luckycollage')
export const kanjiaorder = listOf('kanjia')
export const seckillorder = listOf('seckill')
export const tuangouorder = listOf('tuangou')
export const yuekeorder = listOf('yueke')
export const scoreshoporder = listOf('scoreshop')
export const cycleorder = listOf('cycle')
export const yuyueorder = listOf('yuyue')

export const shoporderdetail = detailOf('shop')
export const collageorderdetail = detailOf('collage')
export const luckycollageorderdetail = detailOf('luckycollage')
export const kanjiaorderdetail = detailOf('kanjia')
export const seckillorderdetail = detailOf('seckill')
export const tuangouorderdetail = detailOf('tuangou')
export const yuekeorderdetail = detailOf('yueke')
export const scoreshoporderdetail = detailOf('scoreshop')
export const cycleorderdetail = detailOf('cycle')
export const yuyueorderdetail = detailOf('yuyue')
