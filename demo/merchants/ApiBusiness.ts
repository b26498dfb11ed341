import { pageOf, type Ask } from '../ask'
import { goodWith } from '../goods/product'
import { reviewsOf } from '../goods/reviews'

/** A merchant's lists by tab; on 2 what customers say. */
export function getdatalist(ask: Ask) {
  const { id, st } = ask.data
  const rows = Number(st) === 2 ? reviewsOf(0).filter(({ proid }) => goodWith(proid)?.bid === Number(id)) : []
  return { status: 1, data: pageOf(rows, ask) }
}
