import { toNumber, type Fault } from '@/app'
import type { DeliveryChoice } from '@/components/checkout/delivery'
import type { EntryLine } from '@/records/entry-cart'

/** What the staff enter for a member's order. */
export interface Entry extends Receiver {
  remark: string
  paytype: string
  delivery: DeliveryChoice
  /** What has been agreed on for a piece, by the line's id. */
  prices: Record<string, string>
  /** What has been agreed on for all; it counts for these goods at these prices. */
  total?: { of: string; money: string }
}

/** Who gets the goods, as the pages that know addresses hand it over. */
export interface Receiver {
  name: string
  tel: string
  address: string
  /** Province, city and district joined by "/". */
  regiondata: string
}

export const newEntry = (receiver: Partial<Receiver> = {}): Entry => ({
  name: '',
  tel: '',
  address: '',
  regiondata: '',
  ...receiver,
  remark: '',
  paytype: '',
  delivery: {},
  prices: {},
})

export const priceOf = ({ id, guige }: EntryLine, { prices }: Pick<Entry, 'prices'>): string =>
  prices[id] ?? String(guige?.sell_price ?? '')

const isPrice = (price: string) => /^\d+(\.\d+)?$/.test(price)

/** Product, specification, quantity and price of each line. */
export const prodataOf = (lines: EntryLine[], entry: Pick<Entry, 'prices'>): string =>
  lines.map((line) => [line.product?.id, line.guige?.id, line.num, priceOf(line, entry)].join()).join('-')

/** Twelve digits drop what binary fractions add: three times 0.1 is 0.3. */
export function goodsPrice(lines: EntryLine[], entry: Pick<Entry, 'prices'>): number {
  const sum = lines.reduce((sum, line) => sum + toNumber(line.num) * toNumber(priceOf(line, entry)), 0)
  return Number(sum.toPrecision(12))
}

/** An address that a page of addresses hands over: of `type` 1 as the member has saved it. */
export function receiverOf({ name, tel, regiondata, type, area = '', address }: HandedAddress): Receiver {
  const place = type === 1 ? area.replaceAll(',', '') : ''
  return { name, tel, regiondata, address: place + address }
}
export interface HandedAddress extends Receiver {
  type: 1 | 2
  area?: string
}

interface Draft {
  hasMember: boolean
  entry: Entry
  lines: EntryLine[]
  total: string
  isPickup: boolean
}

export function faultOf({ hasMember, entry, lines, total, isPickup }: Draft): Fault {
  const { name, tel, regiondata, address } = entry
  if (!hasMember) return '请先选择会员'
  if (!name) return '请输入联系人'
  if (!tel) return '请输入联系电话'
  if (!isPickup && !regiondata) return ['请先选择地区', '所在地区']
  if (!isPickup && !address) return ['请输入地址', '详细地址']
  if (!lines.length) return '请添加商品'
  const unpriced = lines.find((line) => !isPrice(priceOf(line, entry)))
  if (unpriced) return ['请输入单价', unpriced]
  return !total && '请输入订单总价'
}
