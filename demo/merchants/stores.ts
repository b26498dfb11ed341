/*
 * Keeps a fixed list of ten stores in memory and answers questions about it. A store's `bid` ties
 * it to its merchant, with 0 for the operator's own shops, while its `id` is what an order carries
 * as `mdid`. `pickupStore` goes from an order to its store by that id, and `storeKinds` sorts
 * stores into groups by `bid` alone.
 */
import type { StoreRecord } from '@/records/store'
import type { Fields } from '../ask'

/**
 * `id` is compared with an order's `mdid` by strict equality, so both must be numbers: a `mdid` of
 * "3" finds no store.
 */
export interface Store extends StoreRecord {
  id: number
  bid: number
  address: string
  latitude: number
  longitude: number
  hours: string
}

/**
 * Ids must stay unique, as the lookup takes the first match. A `bid` may repeat: merchant 4 has
 * stores 7 and 8, merchant 1 has 4 and 10.
 */
export const stores: Store[] = [
  {
    id: 1,
    bid: 0,
    xqname: '湖滨社区',
    headimg: '/upload/avatar-1.svg',
    name: '小满生活 湖滨店',
    pic: '/upload/store-lake.svg',
    tel: '0571-00000201',
    address: '浙江省杭州市上城区小满巷 8 号',
    latitude: 30.2546,
    longitude: 120.1642,
    hours: '10:00-22:00',
  },
  {
    id: 2,
    bid: 0,
    xqname: '运河社区',
    headimg: '/upload/avatar-2.svg',
    name: '小满生活 运河店',
    pic: '/upload/store-canal.svg',
    tel: '0571-00000202',
    address: '浙江省杭州市拱墅区河埠弄 21 号',
    latitude: 30.3172,
    longitude: 120.1389,
    hours: '09:30-21:30',
  },
  {
    id: 3,
    bid: 0,
    xqname: '钱江社区',
    headimg: '/upload/avatar-3.svg',
    name: '小满生活 钱江店',
    pic: '/upload/store-river.svg',
    tel: '0571-00000203',
    address: '浙江省杭州市上城区潮声路 100 号 B1 层',
    latitude: 30.2441,
    longitude: 120.2118,
    hours: '10:00-22:00',
  },
  {
    id: 4,
    bid: 1,
    name: '溪口茶食铺 茶村店',
    pic: '/upload/store-tea.svg',
    tel: '0571-00000204',
    address: '浙江省杭州市西湖区溪口茶村 18 号',
    latitude: 30.2214,
    longitude: 120.1123,
    hours: '08:30-18:00',
  },
  {
    id: 5,
    bid: 2,
    name: '岭北野营社 体验店',
    pic: '/upload/store-camp.svg',
    tel: '0571-00000205',
    address: '浙江省杭州市余杭区岭北路 66 号 2 幢',
    latitude: 30.2836,
    longitude: 120.0257,
    hours: '10:00-20:00',
  },
  {
    id: 6,
    bid: 3,
    name: '方格桌面研究所 滨江店',
    pic: '/upload/store-desk.svg',
    tel: '0571-00000206',
    address: '浙江省杭州市滨江区方格街 9 号 1 层',
    latitude: 30.2087,
    longitude: 120.2105,
    hours: '10:00-21:00',
  },
  {
    id: 7,
    bid: 4,
    name: '巷口小馆 巷口街店',
    pic: '/upload/logo-diner.svg',
    tel: '0571-00000207',
    address: '浙江省杭州市上城区巷口街 12 号',
    latitude: 30.2468,
    longitude: 120.1711,
    hours: '10:30-21:30',
  },
  {
    id: 8,
    bid: 4,
    name: '巷口小馆 河埠店',
    pic: '/upload/logo-diner.svg',
    tel: '0571-00000208',
    address: '浙江省杭州市拱墅区河埠弄 30 号',
    latitude: 30.3169,
    longitude: 120.1394,
    hours: '10:30-21:30',
  },
  {
    id: 9,
    bid: 5,
    name: '三百碗面馆 河埠店',
    pic: '/upload/logo-noodle.svg',
    tel: '0571-00000209',
    address: '浙江省杭州市拱墅区河埠弄 3 号',
    latitude: 30.3165,
    longitude: 120.1402,
    hours: '06:30-21:30',
  },
  {
    id: 10,
    bid: 1,
    name: '溪口茶食铺 湖滨茶座',
    pic: '/upload/store-tea.svg',
    tel: '0571-00000210',
    address: '浙江省杭州市上城区小满巷 16 号',
    latitude: 30.2551,
    longitude: 120.1649,
    hours: '10:00-22:00',
  },
]

/** Where an order is fetched; "" where no store was chosen. */
export const pickupStore = ({ mdid }: Fields) => stores.find(({ id }) => id === mdid) ?? ''

/**
 * The tests don't overlap: 0 falls under the first, 1 to 3 under the second, 4 and up under the
 * third. Store 9 with `bid` 5 thus counts as a restaurant. A merchant added with id 6 would too,
 * whatever it sells, so these bounds depend on how merchants are numbered.
 */
export const storeKinds = [
  { name: '直营店', has: (bid: number) => !bid },
  { name: '商家门店', has: (bid: number) => bid > 0 && bid < 4 },
  { name: '餐厅', has: (bid: number) => bid > 3 },
]
