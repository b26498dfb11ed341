import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { nearestFirst } from './distance'
import { storeKinds, stores } from './stores'

/** The stores near the member, of one kind and by name; who asks for a city means those that serve a community. */
export function mendianlist(ask: Ask): AnswerOf<'ApiMendian/mendianlist'> {
  const { keyword = '', cid, city } = ask.data
  const found = stores.filter(
    ({ name, address, bid, xqname = '' }) =>
      (name + address + xqname).includes(keyword) &&
      (city === undefined || (xqname && address.includes(city as string))) &&
      (!Number(cid) || storeKinds[Number(cid) - 1].has(bid)),
  )
  return { status: 1, data: pageOf(nearestFirst(found, ask), ask) }
}

export function getMendianCategory(): AnswerOf<'ApiMendian/getMendianCategory'> {
  return { status: 1, data: storeKinds.map(({ name }, place) => ({ id: place + 1, name })) }
}

/** The member buys from this store from now on. */
export function updatemendian(ask: Ask) {
  memberOf(ask)
  if (!stores.some(({ id }) => id === Number(ask.data.mendianid))) refuse('门店不存在')
  return { status: 1 }
}
