import type { Member } from '../members'

/** Who gets what a member orders, as long as they haven't said otherwise. */
export const contactOf = ({ tel }: Pick<Member, 'tel'>) => ({ linkman: '林晓夏', tel })

/** Where the samples of orders go: to be reached by a rider, or by parcel. */
export const home = {
  area: '浙江省杭州市上城区湖滨街道',
  address: '平海路 53 号 2 单元 202',
  latitude: 30.2535,
  longitude: 120.1642,
}
export const byParcel = {
  freight_type: 0,
  freight_text: '快递配送',
  area: '浙江省杭州市西湖区',
  address: '文三路 478 号 3 幢 501',
}
