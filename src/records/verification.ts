import type { CouponRecord } from './coupon'
import type { ListedField } from './form-record'
import type { LineOrderDetail, PickupStore } from './line-order'
import type { Loose } from './loose'
import type { OrderLineRecord } from './order'
import type { PointsPrice } from './points-good'

/** What a customer's code stands for, with the fields of its own kind. */
export interface VerificationRecord
  extends
    Partial<Omit<LineOrderDetail, 'formdata'>>,
    Partial<Omit<CouponRecord, 'id' | 'bid' | 'type'>>,
    Partial<Record<`field${number}`, string>>,
    Partial<Record<`field${number}data`, [label: string, value: string]>>,
    Partial<Record<`form${number}`, string | string[]>> {
  /** Whose it is. */
  mid?: Loose
  nickname?: string
  headimg?: string
  /** What the staff have noted, and what the buyer wrote. */
  remark?: string
  message?: string
  /** The name of an event, a form or a room, or what is authorised, and the question for that. */
  title?: string
  tip?: string
  pic?: string

  /** Its goods, or the one of them that is meant. */
  prolist?: (OrderLineRecord & PointsPrice)[] | ''
  ogdata?: OrderLineRecord
  /** How many are verified this time. */
  hxnum?: Loose
  now_hxnum?: Loose
  storeinfo?: PickupStore | ''
  /** Above 0 where the amounts beside them count. */
  disprice?: Loose
  jianmoney?: Loose
  freightprice?: Loose
  couponmoney?: Loose
  scoredk?: Loose
  /** Of the points shop. */
  totalmoney?: Loose
  totalscore?: Loose
  /** Of periodic deliveries: how many there are, and the one that is fetched. */
  qsnum?: Loose
  stage?: { cycle_number?: Loose; num?: Loose }

  /** The kind of a coupon: 1 money, 2 a gift, 3 uses, 4 freight. */
  type?: Loose
  used_count?: Loose
  limit_perday?: Loose
  usetime?: Loose
  starttime?: Loose
  endtime?: Loose
  usetips?: string
  /** 1: the staff say how many uses it is, and at which store. */
  show_addnum?: Loose
  is_show_mendians?: Loose

  /** What was won. */
  jxmc?: string
  /** The fields of a form, or what a winner has entered by its name. */
  formdata?: ListedField[] | Record<string, string> | ''
  show_distance?: Loose
  distance?: string
  adr_lat?: Loose
  adr_lon?: Loose

  /** Friends who were invited. */
  yqnum?: Loose
  yqlist?: { headimg?: string }[] | ''

  /** Of a stay. */
  in_date?: string
  leave_date?: string
  confirm_time?: Loose
  daodian_time?: Loose
  yajin_money?: Loose
  fuwu_money?: Loose
  dikou_money?: Loose
}
