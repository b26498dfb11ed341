import { pageOf, type Ask } from '../ask'
import { nearestFirst } from './distance'
import { stores } from '../goods/goods'

/** The stores near the member. */
export function mendianlist(ask: Ask) {
  const { keyword = '' } = ask.data
  const found = stores.filter(({ name, address }) => (name + address).includes(keyword))
  const rows = nearestFirst(found, ask).map((store) => ({ ...store, pic: `/upload/${store.pic}` }))
  return { status: 1, data: pageOf(rows, ask) }
}
