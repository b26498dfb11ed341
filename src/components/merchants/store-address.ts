import type { StoreRecord } from '@/records/store'

/** Their province is the city itself. */
const cities = ['北京市', '上海市', '重庆市', '天津市']

/** Where a store is, in one line. */
export function storeAddress({ province = '', city = '', district = '', address = '' }: StoreRecord): string {
  return (cities.includes(province) ? '' : province) + city + district + address
}
