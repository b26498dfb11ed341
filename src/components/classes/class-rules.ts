import { cents, filled, fromCents, isOn, same, toNumber } from '@/app'
import type { Deeds } from '@/components/orders/line-orders/deeds'
import { isAt, tabsOf } from '@/components/orders/order-state'
import { hireDeeds, hireWords } from '@/components/orders/line-orders/hire-rules'
import type { ClassOrder, ClassRecord, CoachRecord } from '@/records/class'

/** Lessons of one's own, whose times are agreed with the coach. */
export const isPrivate = ({ yuyue_model }: Pick<ClassRecord, 'yuyue_model'>) => same(yuyue_model, 2)

/** "" unless beginning and end are known. */
export const classTime = ({ yy_date = '', starttime, endtime }: Partial<ClassRecord>) =>
  starttime && endtime ? `${yy_date} ${starttime} ~ ${endtime}` : ''

/** How many places are left; nothing where they aren't counted. */
export function placesLeft(one: Pick<ClassRecord, 'yuyue_model' | 'leftnum'>): string {
  if (isPrivate(one)) return ''
  return toNumber(one.leftnum) > 0 ? `剩余${one.leftnum}个名额` : '满员'
}

/** Lessons of one's own can always be booked. */
export const isOver = (one: ClassRecord) => !isPrivate(one) && isOn(one.isend)

export const classTabs = { ...tabsOf(hireWords, 'unpaid', 'paid', 'done'), 4: '已取消' }

export const coachTabs = tabsOf(hireWords, 'paid', 'done')

/** On the order's own page there is a way to its lessons too. */
export const orderDeeds = (order: ClassOrder): Deeds => [
  isPrivate(order) && isAt(order, 'paid', 'done') && lessonsOf(order, 'studyrecord'),
  ...hireDeeds(order),
]

/** A coach can only look after the lessons. */
export const coachDeeds = (order: ClassOrder): Deeds => [
  isPrivate(order) && lessonsOf(order, 'workerstudyrecord'),
]

const lessonsOf = ({ id }: ClassOrder, page: string) => ({
  text: '学习记录',
  link: `/pagesB/yueke/${page}?orderid=${id}`,
})

/** What may be given back of an order: what its lessons still to come have cost. */
export function paidForRest({ totalprice, kechengnum, surpluskechengnum }: ClassOrder) {
  const [booked, left] = [toNumber(kechengnum), toNumber(surpluskechengnum)]
  return booked > 0 && filled`${totalprice}${surpluskechengnum}`
    ? fromCents(Math.round((cents(totalprice) * left) / booked))
    : totalprice
}

/** What is known of an order beside its class, each as a line. */
export function classFacts({ yy_time = '', kechengnum, surpluskechengnum = 0 }: ClassOrder): string[] {
  const hasLessons = toNumber(kechengnum) > 0
  return [
    // Shorter texts are no time.
    String(yy_time).length > 4 ? `开课时间：${yy_time}` : '',
    hasLessons ? `课程数量：${kechengnum} 剩余课程：${surpluskechengnum}` : '',
  ].filter(Boolean)
}

/** Name and level. */
export const coachName = ({ realname = '', dengji }: Partial<CoachRecord> = {}) =>
  realname + filled` ${dengji}`
