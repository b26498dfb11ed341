import { toNumber } from '@/app'
import { isPrivate } from '@/components/classes/class-rules'
import type { ClassOrder } from '@/records/class'
import { visitDeeds, type Deeds } from './staff-deeds'
import type { StaffOrder } from './staff-order'

/** Lessons of one's own are over when the coach has given the last one, not by one tap before. */
export function classDeeds(order: StaffOrder & ClassOrder): Deeds {
  const goesOn = isPrivate(order) && toNumber(order.surpluskechengnum) > 0
  return visitDeeds(order).filter((deed) => deed !== 'verify' || !goesOn)
}
