import type { DeliveryOption, TimeSlot } from '@/records/checkout'
import type { Own } from '../ask'
import type { Address } from '../addresses/addresses'
import type { Basket } from './baskets'
import { stores } from '../merchants/stores'
import { mealWays } from '../restaurant/meal-ways'
import { dayText, timeText } from '../texts'

export type Way = Own<DeliveryOption>

/** The halves of today and of the next two days that still lie ahead. */
function slots(): TimeSlot[] {
  const days = ['今天', '明天', '后天']
  return days
    .flatMap((name, ahead) => {
      const date = dayText(ahead)
      return [
        ['09:00', '12:00'],
        ['14:00', '18:00'],
      ].map(([start, end]) => ({ title: `${name} ${start}-${end}`, value: `${date} ${start}~${end}` }))
    })
    .filter(({ value }) => value > timeText().slice(0, 16))
}

const timed = () => ({ pstimeset: 1, pstimeArr: slots() })

export const storesOf = (bid: number) => ({
  storekey: 0,
  storedata: stores.filter((store) => store.bid === bid),
})

const express = (id: number, freight_price: number, free_price: number) => ({
  id,
  name: '快递配送',
  pstype: 0,
  freight_price,
  freeset: 1,
  free_price,
})

/** Where the operator's own riders go. */
const cityCentre = { latitude: 30.2546, longitude: 120.1642 }

export function isFar({ latitude, longitude }: Partial<Address> = {}): boolean {
  if (!latitude || !longitude) return false
  return Math.hypot(latitude - cityCentre.latitude, longitude - cityCentre.longitude) > 0.15
}

const cityForm = [
  { key: 'radio', val1: '送达方式', val2: ['送到门口', '放快递柜', '放门卫处'], val3: 1 },
  { key: 'input', val1: '给骑手的话', val2: '门禁、楼层等', val3: 0 },
]

/** How the goods of each merchant can be had. */
const options: Record<number, (address?: Address) => Way[]> = {
  0: (address) => [
    express(1, 10, 99),
    { id: 2, name: '到店自提', pstype: 1, freight_price: 0, ...timed(), ...storesOf(0) },
    {
      id: 3,
      name: '同城配送',
      pstype: 2,
      freight_price: 6,
      minpriceset: 1,
      minprice: 30,
      isoutjuli: isFar(address) ? 1 : 0,
      desc: '由小满的骑手送达，生鲜和易碎品更稳妥。',
      formdata: cityForm,
      ...timed(),
    },
  ],
  1: () => [
    express(4, 8, 59),
    { id: 5, name: '茶村自提', pstype: 1, freight_price: 0, ...storesOf(1) },
    {
      id: 6,
      name: '自选物流',
      pstype: 11,
      freight_price: 0,
      type11pricedata: [
        { name: '冷链速递', price: 22 },
        { name: '普通货运', price: 12 },
      ],
    },
  ],
  2: () => [express(7, 12, 199), { id: 8, name: '门店送货', pstype: 5, freight_price: 15, ...storesOf(2) }],
  3: () => [express(9, 6, 39)],
  4: (address) => mealWays(4, address),
  5: (address) => mealWays(5, address),
}

/** The operator sends its own gifts for free, and merchants have theirs fetched wherever it suits. */
const forGifts = (offered: Way[], bid: number): Way[] =>
  offered
    .filter(({ pstype }) => pstype !== 11)
    .map((option) => ({
      ...option,
      minpriceset: 0,
      ...(bid === 0 && option.pstype === 0 && { freight_price: 0, freeset: 0 }),
      ...(bid > 0 && option.pstype === 1 && { isbusiness: 1 }),
    }))

/** For what comes again and again: no time of the next days is chosen, and a rider may bring it. */
const plannedWays = (bid: number, address?: Address): Way[] => [
  express(31, 0, 0),
  { id: 32, name: '到店自提', pstype: 1, freight_price: 0, ...storesOf(bid) },
  { id: 33, name: '同城配送', pstype: 2, freight_price: 6, isoutjuli: isFar(address) ? 1 : 0 },
]

/** With the price of this order: from an amount of goods on, some ways cost nothing. */
export function deliveriesOf({ bid, sum, rest, areGifts, planned }: Basket, address?: Address): Way[] {
  const all = planned ? plannedWays(bid, address) : options[bid](address)
  // Nobody is handed what isn't paid yet.
  const offered = rest ? all.filter(({ pstype }) => pstype === 0) : all
  return (areGifts ? forGifts(offered, bid) : offered).map((option) => ({
    formdata: [],
    isoutjuli: 0,
    ...option,
    freight_price: option.freeset && option.free_price * 100 <= sum ? 0 : option.freight_price,
  }))
}
