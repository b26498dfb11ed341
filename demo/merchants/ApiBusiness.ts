import { pageOf, type AnswerOf, type Ask } from '../ask'
import { nearestFirst } from './distance'
import { reviewsOfMerchant } from './merchant-reviews'
import { merchants, restaurants } from './merchants'

/** A merchant's lists by tab; on 2 what customers say. */
export function getdatalist(ask: Ask) {
  const { id, st } = ask.data
  const rows = Number(st) === 2 ? reviewsOfMerchant(Number(id)) : []
  return { status: 1, data: pageOf(rows, ask) }
}

/** Those that the home page can show, or the restaurants for a menu. */
export function clist2(ask: Ask): AnswerOf<'ApiBusiness/clist2'> {
  const hours = { start_hours: '10:30', end_hours: '14:00', start_hours2: '17:00', end_hours2: '21:30' }
  const rows = nearestFirst(Number(ask.data.isindex) ? merchants : restaurants, ask)
  const datalist = rows.map(({ distance, ...merchant }) => ({
    ...merchant,
    ...hours,
    start_hours3: '00:00',
    juli: distance,
  }))
  return { status: 1, datalist: pageOf(datalist, ask) }
}
