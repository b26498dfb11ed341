import { refuse, Stop, type Ask } from '../ask'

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
type Right = keyof typeof rights

/** The merchant whose staff somebody is, 0 the operator, and their store where they have only one. */
export interface Workplace {
  bid: number
  mdid?: number
}

export interface Staff extends Workplace {
  id: number
  un: string
  pwd: string
  rights: Right[]
}

const all = Object.keys(rights) as Right[]

export const staff: Staff[] = [
  { id: 1, un: 'admin', pwd: '', bid: 0, rights: all },
  { id: 2, un: 'tea', pwd: '', bid: 1, rights: all },
  { id: 3, un: 'noodles', pwd: '', bid: 4, rights: all },
  { id: 4, un: 'door', pwd: '', bid: 0, rights: ['hexiao'] },
  { id: 5, un: 'lake', pwd: '', bid: 0, mdid: 1, rights: ['hexiao'] },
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

/** The operator's staff see everything, those of a merchant or a store what is theirs. */
export const isTheirs = ({ bid, mdid }: Workplace, record: { bid?: unknown; mdid?: unknown }) =>
  (!bid || Number(record.bid) === bid) && (!mdid || Number(record.mdid) === mdid)
