import type { Fields } from '../ask'
import { kilometres } from '../merchants/distance'

/** Riders of the demo stay within the city. */
const farthest = 30

/** What an errand costs: the way, the weight above five kilos, the night, and the tip. */
export function priceOf(data: Fields) {
  const [from, to] = ['take', 'send'].map((end) => ({
    latitude: Number(data[`${end}_latitude`]),
    longitude: Number(data[`${end}_longitude`]),
  }))
  const distance = Math.max(0.1, kilometres(from, to))
  const distance_fee = 8 + Math.ceil(Math.max(0, distance - 3)) * 2
  const weight_fee = Math.max(0, Number(data.weight) - 5) * 2
  const hour = Number(data.hourVal || hourNow())
  const time_fee = hour >= 22 || hour < 7 ? 5 : 0
  const tip_fee = Math.min(Math.max(0, Number(data.tip_fee) || 0), 200)
  return {
    isTooFar: distance > farthest,
    distance: distance.toFixed(1),
    distance_fee,
    weight_fee,
    time_fee,
    dt_fee: 0,
    tip_fee,
    price: (distance_fee + weight_fee + time_fee + tip_fee).toFixed(2),
  }
}

/** The city's own clock. */
export function hourNow(): number {
  return Number(new Date().toLocaleString('en-GB', { timeZone: 'Asia/Shanghai', hour: '2-digit' }))
}
