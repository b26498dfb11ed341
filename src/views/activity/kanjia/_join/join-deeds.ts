/*
 * Turns the state of a bargain and its viewer into the buttons on offer, through early returns
 * whose order decides.
 */
import { cents, isOn, toNumber } from '@/app'
import type { BargainAnswer } from '@/components/goods/bargain/bargain-answers'

export type Deed = 'help' | 'invite' | 'buy' | 'order' | 'begin'

/** What the viewer of a bargain can do, the foremost first. */
export function deedsOf({ product, joininfo, isme, ishelp }: BargainAnswer): Deed[] {
  const runs = isOn(joininfo.status)
  const falls = runs && cents(joininfo.now_price) > cents(product.min_price)
  if (!isOn(isme)) return falls && !isOn(ishelp) ? ['help'] : ['begin']
  // Asked before `runs`: a bargain with an order may no longer have status 1, and would otherwise
  // give 'begin'.
  if (toNumber(joininfo.orderid)) return ['order']
  if (!runs) return ['begin']
  return falls ? ['invite', 'buy'] : ['buy']
}
