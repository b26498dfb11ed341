import { isFree, slotText } from '@/components/booking/booking-time'
import type { BookingDay, BookingSlot } from '@/records/booking-time'

/** What a car service proposes: the first free slot of the first day, else the next day as soon as it begins. */
export function firstTime([first, second]: BookingDay[], slots: BookingSlot[]): string {
  const free = slots.find(isFree)
  if (free) return slotText(first, free)
  return second && slots.length ? slotText(second, slots[0]) : ''
}
