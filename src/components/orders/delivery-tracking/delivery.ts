import { same, toNumber } from '@/app'
import type { LineName } from '@/components/goods/selling-lines/lines'
import type { Loose } from '@/records/loose'

/** A rider's job, the people it is between, and what travels. */
export interface Delivery {
  psorder: {
    id: Loose
    /** 0 open for grabbing, 1 accepted, 2 at the shop, 3 picked up, 4 delivered, 10 cancelled. */
    status: Loose
    /** Above 0 a rider of the platform; -2 one whose states have words of their own. */
    psid?: Loose
    /** The state of a courier service. */
    order_status?: Loose
    type?: string
    leftminute?: Loose
    yujitime?: Loose
    juli?: Loose
    juli_unit?: string
    juli2?: Loose
    juli2_unit?: string
    starttime?: Loose
    daodiantime?: Loose
    quhuotime?: Loose
    endtime?: Loose
  }
  psuser?: { realname?: string; tel?: string; latitude?: Loose; longitude?: Loose }
  binfo: { name: string; address: string; tel?: string; latitude: Loose; longitude: Loose }
  orderinfo: {
    ordernum: string
    createtime: Loose
    paytime?: Loose
    paytype?: string
    freight_price?: Loose
    product_price?: Loose
    totalprice: Loose
    message?: string
    address: string
    latitude: Loose
    longitude: Loose
    procount?: Loose
    expect_take_time?: string
    pic?: string
  }
  prolist: { name: string; ggname?: string; sell_price?: Loose; num: Loose }[]
  shop_tel?: string
}

const courierStates: Record<string, string> = {
  101: '分配骑手',
  102: '骑手赶往店家',
  201: '骑手到店',
  202: '取货成功',
  301: '配送中',
  302: '已送达',
}

export const riderStates: Record<string, string> = {
  0: '待接单',
  1: '已接单',
  2: '已到店',
  3: '配送中',
  4: '已完成',
  10: '已取消',
}

/** A courier service with states of its own. Dishes that are served at a table never come by it. */
const isCourier = (expressType: string, line: LineName) =>
  expressType === 'express_wx' && line !== 'restaurant_shop'

/** How the delivery of an order stands. */
export function deliveryState({ psorder: job }: Delivery, expressType = '', line: LineName = 'shop'): string {
  if (isCourier(expressType, line)) return courierStates[String(job.order_status)] ?? '配送中'
  if (line === 'shop' && same(job.psid, -2)) return riderStates[String(job.status)] ?? ''
  if (same(job.status, 4)) return '已送达'
  if (same(job.status, 10)) return '已取消'
  const left = toNumber(job.leftminute)
  if (left > 0) return `${left}分钟内 送达`
  return toNumber(job.yujitime) > 0 ? `已超时${-left}分钟` : '配送中'
}

/** How far it is from the merchant, and to the customer; nothing that isn't known yet. */
export function distancesOf(
  { psorder: job, psuser }: Delivery,
  expressType = '',
  line: LineName = 'shop',
): string[] {
  const both = [`${job.juli ?? ''}${job.juli_unit ?? ''}`, `${job.juli2 ?? ''}${job.juli2_unit ?? ''}`]
  if (isCourier(expressType, line)) return toNumber(psuser?.latitude) ? both : []
  return line === 'restaurant_takeaway' && toNumber(job.psid) <= 0 ? both.slice(0, 1) : both
}

export function isErrand({ type }: { type?: string }): boolean {
  return type === 'paotui_order'
}
