import { filled, same, toNumber, yuan } from '@/app'
import type { LineOrderDetail } from '@/records/line-order'
import type { ProductRecord } from '@/records/product'
import type { Loose } from '@/records/loose'

/** What the line offers: 1 a car to drive oneself, 2 a seat in one, 3 a car with its driver. */
export interface Car extends ProductRecord {
  cid?: Loose
  /** Of a shared ride: the seats left, and 0 outside the hours in which it can be booked. */
  leftnum?: Loose
  yystatus?: Loose
}

export interface CarOrder extends LineOrderDetail {
  cid?: Loose
  /** The day of the ride. */
  yy_date?: string
}

interface Kind {
  name: string
  /** What the price is for. */
  unit: string
  action: string
  /** What the customer takes several of. */
  counted?: string
  day: string
}

const kinds: Record<number, Kind> = {
  1: { name: '租车', unit: '/天', action: '立即租车', counted: '租车天数', day: '取车日期' },
  2: { name: '拼车', unit: '/人', action: '立即预约', day: '乘车日期' },
  3: { name: '包车', unit: '/天', action: '立即包车', counted: '包车数量', day: '用车日期' },
}

export const kindOf = (cid: unknown): Kind =>
  kinds[toNumber(cid)] ?? { name: '', unit: '/天', action: '立即预约', day: '用车日期' }

export const isShared = ({ cid }: Pick<Car, 'cid'>) => same(cid, 2)

/** What the button to book with says, and whether it does. */
export function bookingOf(car: Pick<Car, 'cid' | 'leftnum' | 'yystatus'>): { text: string; isOpen: boolean } {
  const { action } = kindOf(car.cid)
  if (!isShared(car)) return { text: action, isOpen: true }
  if (toNumber(car.leftnum) <= 0) return { text: '满员', isOpen: false }
  return same(car.yystatus, 0) ? { text: '非预约时间', isOpen: false } : { text: action, isOpen: true }
}

/** What was agreed on with the order, line by line. */
export function termsOf({ cid, yy_date, product_price, num }: CarOrder): string[] {
  const { name, unit, counted, day } = kindOf(cid)
  if (!counted) return [filled`${day}：${yy_date}`]
  return [filled`${name}价格：￥${yuan(product_price)}${unit}`, filled`${counted}：x${num}`]
}
