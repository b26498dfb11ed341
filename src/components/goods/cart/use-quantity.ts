import { watch } from 'vue'
import { App, isRefused, same, toNumber } from '@/app'
import { tellCorrection } from '@/app/correction'
import type { CartLineRecord } from '@/records/cart'
import { endpointOf } from '@/components/goods/selling-lines/lines'
import { faultOf, lineOf, typeOf, type CartName } from './cart-rules'

/**
 * Changes the quantity of a line at once and tells the server, one request at a time: a hurried finger ends
 * with the number it sees. What the server refuses goes back to what it has accepted.
 */
export function useQuantity(line: () => CartLineRecord, cart: CartName) {
  let isSending = false
  // A cart that loads anew meanwhile doesn't know the new number yet.
  watch(
    line,
    (next, before) => {
      if (isSending) next.num = before.num
    },
    { flush: 'sync' },
  )

  function step(num: number) {
    const fault = faultOf(line(), num, cart)
    if (!fault) change(num)
    else if (cart === 'beside') App.alert(fault)
    else App.error(fault)
  }

  function change(num: number) {
    const accepted = line().num
    line().num = num
    if (!isSending) send(accepted)
  }

  async function send(accepted: number) {
    isSending = true
    while (line().num !== accepted) {
      const { id, num } = line()
      const sent = { id, num, type: typeOf(cart) }
      const answer = await App.post<{ num?: number }>(endpointOf(lineOf(cart), 'cartChangenum'), sent)
      if (answer && !isRefused(answer, '1')) {
        accepted = num
      } else {
        if (answer) App.error(answer.msg)
        if (same(answer?.status, 2)) accepted = toNumber(answer!.num) || accepted
        line().num = accepted
      }
    }
    isSending = false
  }

  return {
    plus: () => step(line().num + 1),
    minus: () => line().num > 1 && step(line().num - 1),
    enter(num: number) {
      if (num === line().num) return
      const fault = faultOf(line(), num, cart, true)
      if (fault) tellCorrection(fault)
      else change(num)
    },
  }
}
