import { ofMember } from '../records'
import { offerRows } from './offers'

/** A price that a member has bargained down. */
export interface Bargain {
  id: number
  proid: number
  /** Yuan. */
  now_price: number
}

/** A new member of the demo has begun one already. */
export const bargains = ofMember<Bargain>(() => {
  const [{ id, sell_price }] = offerRows('kanjia')
  return [{ proid: id, now_price: Math.round(sell_price * 0.8) }]
})
