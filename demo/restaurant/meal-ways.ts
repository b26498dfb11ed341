/*
 * Offers delivery and pick-up for a restaurant, each with times to choose from that are worked out
 * anew at every call. The ids derive from the restaurant's, 40 and 41 for restaurant 4, so they
 * stay the same between calls.
 */
import type { Address } from '../addresses/addresses'
import type { TimeSlot } from '@/records/checkout'
import { isFar, storesOf, type Way } from '../checkout/deliveries'
import { timeText } from '../texts'

const halfHour = 30 * 60_000

/** From half an hour on, for the next hours. */
function slots(): TimeSlot[] {
  // Rounding up after adding one slot leaves at least half an hour: 12:00 sharp gives 12:30, while
  // 12:10 gives 13:00.
  const first = Math.ceil(Date.now() / halfHour + 1) * halfHour
  return Array.from({ length: 8 }, (_, place) => {
    // The value keeps the date and drops the seconds; the title is the time of day alone.
    const value = timeText(new Date(first + place * halfHour)).slice(0, 16)
    return { title: value.slice(11), value }
  })
}

/** How a restaurant's dishes leave the house. */
export const mealWays = (bid: number, address?: Address): Way[] => [
  {
    id: bid * 10,
    name: '商家配送',
    pstype: 2,
    freight_price: 5,
    freight_price_txt: '配送费',
    minpriceset: 1,
    minprice: 20,
    isoutjuli: isFar(address) ? 1 : 0,
    pstimeset: 1,
    pstimeArr: [{ title: '尽快送达', value: '尽快送达' }, ...slots()],
    field_list: { message: { name: '备注', tips: '口味、餐具数量等', isshow: 1 } },
  },
  {
    id: bid * 10 + 1,
    name: '到店自取',
    pstype: 1,
    freight_price: 0,
    pstimeset: 1,
    pstimeArr: slots(),
    ...storesOf(bid),
    field_list: {
      field1: { name: '取餐人', isshow: 1 },
      message: { name: '备注', tips: '口味、餐具数量等', isshow: 1 },
    },
  },
]
