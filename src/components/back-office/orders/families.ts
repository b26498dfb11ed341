import * as assumed from '@/app/assumed'
import type { OrderState } from '@/components/orders/order-state'
import type { Loose } from '@/records/loose'

interface FamilyRow {
  /** The endpoints of its list and of one order, and the pages that ask them. */
  asked: [list: string, detail: string]
  pages: [list: string, detail: string]
  /** The server's word for it in actions, unless its name. */
  type?: string
  /** Nobody sends anything: whoever ordered it comes. So the staff call how it stands, also in the tabs of its list. */
  visit?: Partial<Record<OrderState, string>>
}

const usual = (page: string, type?: string): FamilyRow => ({
  asked: [`ApiAdminOrder/${page}`, `ApiAdminOrder/${page}detail`],
  pages: [`/admin/order/${page}`, `/admin/order/${page}detail`],
  type,
})

/** The kinds of orders that the staff look after. */
const families = {
  shop: usual('shoporder'),
  collage: usual('collageorder'),
  luckycollage: usual('luckycollageorder', 'lucky_collage'),
  kanjia: usual('kanjiaorder'),
  seckill: usual('seckillorder'),
  tuangou: usual('tuangouorder'),
  yueke: {
    ...usual('yuekeorder'),
    visit: { unpaid: '待付款', paid: '已付款', done: '已完成', closed: '已取消' },
  },
  scoreshop: usual('scoreshoporder'),
  cycle: usual('cycleorder'),
  yuyue: usual('yuyueorder'),
  hotel: {
    asked: ['ApiAdminHotelOrder/getorder', assumed.stay],
    pages: ['/adminExt/hotel/orderlist', '/adminExt/hotel/orderdetail'],
  },
  huodongbaoming: {
    asked: ['ApiAdminHuodongOrder/order', assumed.signup],
    pages: ['/adminExt/huodongbaoming/order', '/adminExt/huodongbaoming/orderdetail'],
    type: 'huodong_baoming',
  },
  restaurant_shop: {
    asked: ['ApiAdminRestaurantShopOrder/index', assumed.dineIn],
    pages: ['/admin/restaurant/shoporder', '/admin/restaurant/shoporderdetail'],
  },
  restaurant_takeaway: {
    asked: ['ApiAdminRestaurantTakeawayOrder/index', assumed.takeaway],
    pages: ['/admin/restaurant/takeawayorder', '/admin/restaurant/takeawayorderdetail'],
  },
} satisfies Record<string, FamilyRow>

export type Family = keyof typeof families

const rowOf = (family: Family): FamilyRow => families[family]

export const staffList = (family: Family) => rowOf(family).asked[0]
export const staffDetail = (family: Family) => rowOf(family).asked[1]
export const visitWords = (family: Family) => rowOf(family).visit
export const listLink = (family: Family) => rowOf(family).pages[0]
/** Whose list a link leads to. */
export const listedAt = (link: string) =>
  (Object.keys(families) as Family[]).find((name) => listLink(name) === link)
export const orderLink = (family: Family, id: Loose) => `${rowOf(family).pages[1]}?id=${id}`

/** How an action names an order. */
export const orderKeys = (family: Family, orderid: Loose) => ({
  type: rowOf(family).type ?? family,
  orderid,
})

/** The same where somebody is sent out with it. */
export function rideKeys(family: Family, orderid: Loose) {
  const { type, ...keys } = orderKeys(family, orderid)
  return { type: `${type}_order`, ...keys }
}
