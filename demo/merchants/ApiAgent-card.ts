/*
 * Lets each member read and edit a shop card of their own, which starts with the first merchant's
 * details. Saving leaves that merchant unchanged.
 */
import { merchants } from './merchants'
import type { Ask, Endpoint } from '../ask'
import { oneOfMember } from '../records'

const shops = oneOfMember(() => {
  const { name: shopname, latitude, longitude, address, tel } = merchants[0]
  return { shopname, latitude, longitude, address, tel }
})

export const cardEdit: Endpoint = {
  get: (ask: Ask) => ({ status: 1, info: shops.of(ask) }),
  post(ask) {
    // All five fields must be sent: a missing one overwrites the stored value with undefined.
    const { shopname, latitude, longitude, address, tel } = ask.data
    Object.assign(shops.of(ask), { shopname, latitude, longitude, address, tel })
    return { status: 1, msg: '保存成功' }
  },
}
