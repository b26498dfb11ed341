import { ref } from 'vue'
import { App, isRefused, thisPage, toList } from '@/app'
import { useCartLines } from '@/components/goods/cart/use-cart-lines'
import { endpointOf } from '@/components/goods/selling-lines/lines'
import type { DishLine } from '@/records/dish'
import type { Loose } from '@/records/loose'
import { cartEntry, onlyLine, wayText } from '../dish-cart'
import { useFamily } from '../family'
import type { MenuAnswer } from './menu-answer'

interface DishCartOptions {
  answer: () => MenuAnswer | undefined
  /** What the server is told beside the dish: whose cart it is. */
  owner: () => object
  /** Loads the menu with its cart anew. */
  load: () => Promise<void>
  /** The server has taken a change, and says what it was. */
  changed: (addmsg?: string) => void
}

/** The cart of a menu, which the guests of a table may share. */
export function useDishCart({ answer, owner, load, changed }: DishCartOptions) {
  const page = thisPage()
  const { line: sellingLine, module } = useFamily()
  /** The cart's lines lie open. */
  const isOpen = ref(false)

  const cart = useCartLines<DishLine>({
    answer,
    lines: () => toList(answer()?.cartList?.list),
    keyOf: wayText,
    async send(line, _, more) {
      const entry = { ...cartEntry(line, more), ...owner() }
      const outcome = await App.send<{ addmsg?: string; num?: Loose }>(
        endpointOf(sellingLine, 'addcart'),
        entry,
      )
      const { answer } = outcome
      if (answer && !isRefused(answer, '1')) changed(answer.addmsg)
      return outcome
    },
    load,
  })

  return Object.assign(cart, {
    isOpen,

    /** One portion less of a dish; where several lines could be meant, the guest chooses in the cart. */
    takeOne(proid: number | string) {
      const line = onlyLine(cart.lines, proid)
      if (line) cart.add(line, -1)
      else isOpen.value = true
    },

    async clear() {
      const options = { quiet: true, waiting: false, lost: 'again' } as const
      await cart.remove(cart.lines, () => page.act(`${module}/cartclear`, owner(), options))
      changed()
      await cart.load()
    },
  })
}
