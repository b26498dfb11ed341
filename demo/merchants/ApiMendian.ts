import { pageOf, type Ask } from '../ask'
import { nearestFirst } from './distance'
import { storeKinds, stores } from './stores'

/** The stores near the member, of one kind and by name. */
export function mendianlist(ask: Ask) {
  const { keyword = '', cid } = ask.data
  const found = stores.filter(
    ({ name, address, bid }) =>
      (name + address).includes(keyword) && (!Number(cid) || storeKinds[Number(cid) - 1].has(bid)),
  )
  return { status: 1, data: pageOf(nearestFirst(found, ask), ask) }
}

export function getMendianCategory() {
  return { status: 1, data: storeKinds.map(({ name }, place) => ({ id: place + 1, name })) }
}
