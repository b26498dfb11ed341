import { refuse, Stop, type Ask } from '../ask'
import { merchants } from '../merchants/merchants'

/** What somebody may do in the back office; the bottom bar knows the first three. */
const rights = {
  member: '会员',
  zixun: '咨询',
  finance: '财务',
  order: '订单',
  hexiao: '核销',
  product: '商品',
  coupon: '优惠券',
  restaurant: '餐厅',
  workorder: '工单',
} as const
export type Right = keyof typeof rights

export interface Staff {
  id: number
  un: string
  pwd: string
  /** The merchant whose staff it is; 0 is the operator. */
  bid: number
  rights: Right[]
}

const all = Object.keys(rights) as Right[]

export const staff: Staff[] = [
  { id: 1, un: 'admin', pwd: '', bid: 0, rights: all },
  { id: 2, un: 'tea', pwd: '', bid: 1, rights: all },
  { id: 3, un: 'noodles', pwd: '', bid: 4, rights: all },
  { id: 4, un: 'door', pwd: '', bid: 0, rights: ['hexiao'] },
]

/** The staff who ask; anybody else is sent to their login. Who lacks the right is refused. */
export function staffOf({ session }: Ask, right?: Right): Staff {
  const { staff } = session
  if (!staff) throw new Stop({ status: -10, msg: '请先登录' })
  if (right && !staff.rights.includes(right)) refuse(`您没有${rights[right]}权限`)
  return staff
}

export const rightsOf = (staff: Staff) =>
  Object.fromEntries(all.map((right) => [right, Number(staff.rights.includes(right))]))

/** The operator's staff see everything, a merchant's what is theirs. */
export const isTheirs = ({ bid }: Staff, record: { bid?: unknown }) => !bid || Number(record.bid) === bid

export const merchantOf = ({ bid }: Staff) => merchants.find(({ id }) => id === bid)
