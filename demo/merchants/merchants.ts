/*
 * Holds the merchants of the demo and finds them by id. Those that sell goods and the restaurants
 * are kept in separate lists, because some callers want only one kind, and `allMerchants` joins
 * them for lookups. The operator's own shop is in neither list and is reached only through
 * `sellerOf`.
 */
import type { MerchantRecord } from '@/records/merchant'

/**
 * Coordinates and category are required here, since sorting by distance and filtering by category
 * read them. `ownShop` has none of them and is therefore a plain `MerchantRecord`.
 */
export interface Merchant extends MerchantRecord {
  id: number
  latitude: number
  longitude: number
  /** The category of merchants. */
  cid: number
}

/**
 * The `cid` of a merchant refers to these ids.
 */
export const merchantCategories = [
  { id: 1, name: '茶与点心' },
  { id: 2, name: '户外运动' },
  { id: 3, name: '文具数码' },
  { id: 4, name: '餐厅' },
  { id: 5, name: '亲子乐园' },
]

/**
 * The order matters: the agent cards take their details from the first entry. The ids matter too,
 * as stores, goods and services point to them with `bid`, and `merchant-home.ts` keys its
 * arrangements by them.
 */
export const merchants: Merchant[] = [
  {
    id: 1,
    cid: 1,
    viewnum: 90210,
    show_maidan: 1,
    name: '溪口茶食铺',
    logo: '/upload/logo-tea.svg',
    desc: '自家茶园和周边农户的茶、坚果、蜂蜜与时令水果，当季才上架。',
    tel: '0571-00000101',
    address: '浙江省杭州市西湖区溪口茶村 18 号',
    latitude: 30.2214,
    longitude: 120.1123,
    comment_score: '4.9',
    sales: 28640,
  },
  {
    id: 2,
    cid: 2,
    viewnum: 41877,
    name: '岭北野营社',
    logo: '/upload/logo-camp.svg',
    desc: '露营、徒步和骑行装备，每一件都在山里用过再卖。',
    tel: '0571-00000102',
    address: '浙江省杭州市余杭区岭北路 66 号 2 幢',
    latitude: 30.2836,
    longitude: 120.0257,
    comment_score: '4.7',
    sales: 9312,
    turnover_show: 1,
    turnover: '86.2万',
    reward_member: 1,
    reward_member_bili: '5%',
  },
  {
    id: 3,
    cid: 3,
    viewnum: 66403,
    name: '方格桌面研究所',
    logo: '/upload/logo-desk.svg',
    desc: '好写的笔、好用的本子，还有让书桌清爽起来的小电器。',
    tel: '0571-00000103',
    address: '浙江省杭州市滨江区方格街 9 号 501 室',
    latitude: 30.2087,
    longitude: 120.2105,
    comment_score: '4.8',
    sales: 17455,
  },
]

/** Merchants that sell no goods but dishes, see restaurant/. */
export const restaurants: Merchant[] = [
  {
    id: 4,
    cid: 4,
    viewnum: 120418,
    show_maidan: 1,
    name: '巷口小馆',
    logo: '/upload/logo-diner.svg',
    desc: '杭帮家常菜，现点现炒，街坊吃了十二年。',
    tel: '0571-00000104',
    address: '浙江省杭州市上城区巷口街 12 号',
    latitude: 30.2468,
    longitude: 120.1711,
    comment_score: '4.8',
    sales: 36210,
  },
  {
    id: 5,
    cid: 4,
    viewnum: 53120,
    show_maidan: 1,
    name: '三百碗面馆',
    logo: '/upload/logo-noodle.svg',
    desc: '二十五种浇头，十二种面，每天换着吃。',
    tel: '0571-00000105',
    address: '浙江省杭州市拱墅区河埠弄 3 号',
    latitude: 30.3165,
    longitude: 120.1402,
    comment_score: '4.6',
    sales: 18944,
  },
]

const ownShop: MerchantRecord = {
  id: 0,
  name: '小满生活',
  logo: '/upload/logo-home.svg',
  desc: '把日子过成喜欢的样子',
  tel: '0571-00000100',
}

/**
 * Joined once at load: it shares the merchant objects with both lists, but an entry added to one
 * of them later would not appear here.
 */
export const allMerchants = [...merchants, ...restaurants]

/** The merchant with this id; the operator's own shop with 0. */
export function sellerOf(bid: number): MerchantRecord {
  // Any unknown id, not just 0, falls back to the own shop, so callers always get a record.
  return allMerchants.find(({ id }) => id === bid) ?? ownShop
}
