import { pageOf, type Ask } from '../ask'
import { nearestFirst } from './distance'
import { stores } from './stores'

/** The stores near the member. */
export function mendianlist(ask: Ask) {
  const { keyword = '' } = ask.data
  const found = stores.filter(({ name, address }) => (name + address).includes(keyword))
  return { status: 1, data: pageOf(nearestFirst(found, ask), ask) }
}
