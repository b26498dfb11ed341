import { ofMember, oneOfMember } from '../records'
import type { Order } from './order'
import { addSamples } from './sample-orders'

const kept = ofMember<Order>()

/** A new member of the demo has bought before. */
export const orders = oneOfMember((member) => {
  const own = kept.of(member)
  addSamples(own, member)
  return own
})
