/*
 * Answers one page of the stores whose name and address, joined, hold the keyword; they are
 * ordered before paging, so the order runs on across pages.
 */
import { pageOf, type Ask } from '../ask'
import { nearestFirst } from '../shop/distance'
import { stores } from '../shop/goods'

/** The stores near the member. */
export function mendianlist(ask: Ask) {
  const { keyword = '' } = ask.data
  const found = stores.filter(({ name, address }) => (name + address).includes(keyword))
  const rows = nearestFirst(found, ask).map((store) => ({ ...store, pic: `${ask.root}/upload/${store.pic}` }))
  return { status: 1, data: pageOf(rows, ask) }
}
