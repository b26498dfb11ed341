import { App, assumed, same, since, toList, toNumber } from '@/app'
import { endpointOf, type LineName } from '@/components/goods/selling-lines/lines'
import type { CartGroup } from '@/records/cart'
import type { Loose } from '@/records/loose'
import { isCart } from './cart-rules'

/** Whether `num` pieces of a product have come into a cart: each time that they are sent, it holds more of them. */
export function intoCart(line: LineName, proid: Loose, num: number) {
  const cart = line === 'purchaseorder' ? assumed.purchaseList : endpointOf(line, 'cart')
  async function count() {
    const answer = await App.report<{ cartlist?: CartGroup[] }>(cart)
    if (!answer || !isCart(answer)) return undefined
    const lines = toList(answer.cartlist).flatMap(({ prolist }) => toList(prolist))
    return lines.reduce((sum, line) => sum + (same(line.product?.id, proid) ? toNumber(line.num) : 0), 0)
  }
  const trace = since(count, (now, before) => now >= before + num && { status: 1 })
  let begun: Promise<void> | undefined
  return {
    lost: {
      // The cart is asked for beside the goods' way there, so that nobody waits for it.
      async begin() {
        begun = trace.begin()
      },
      async find(sent: object) {
        await begun
        return trace.find(sent)
      },
    },
    proof: line === 'purchaseorder' ? '采购单' : '购物车',
  }
}
