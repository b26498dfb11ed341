import { watch } from 'vue'
import { App, isRefused, same, toNumber } from '@/app'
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

  function change(num: number, isTyped?: boolean) {
    const fault = faultOf(line(), num, cart, isTyped)
    if (fault) return cart === 'beside' ? App.alert(fault) : App.error(fault)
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
    plus: () => change(line().num + 1),
    minus: () => line().num > 1 && change(line().num - 1),
    /** Only whole numbers are quantities; the field shows again what counts. */
    enter({ target }: Event) {
      const field = target as HTMLInputElement
      if (/^\d+$/.test(field.value) && Number(field.value) !== line().num) change(Number(field.value), true)
      field.value = String(line().num)
    },
  }
}
