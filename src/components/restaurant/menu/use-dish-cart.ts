import { computed, ref } from 'vue'
import { App, isRefused, tellLost, thisPage } from '@/app'
import { endpointOf } from '@/components/goods/selling-lines/lines'
import type { DishCart, DishLine } from '@/records/dish'
import { cartEntry, isAlike, linesWith, onlyLine, type CartChange } from '../dish-cart'
import { useFamily } from '../family'

interface DishCartOptions {
  /** The cart as the server has sent it last. */
  cart: () => DishCart | undefined
  /** What the server is told beside the dish: whose cart it is. */
  owner: () => object
  /** Loads the menu with its cart anew. */
  reload: () => Promise<void>
  /** The server has taken a change, and says what it was. */
  changed: (addmsg?: string) => void
}

/**
 * The cart lives on the server. A tap shows at once; the changes go there one after another, quick taps on one dish
 * together, and when none is left the whole cart is loaded.
 */
export function useDishCart({ cart, owner, reload, changed }: DishCartOptions) {
  const page = thisPage()
  const { line: sellingLine, module } = useFamily()
  const changes = ref<CartChange[]>([])
  const lines = computed(() => linesWith(cart(), changes.value))
  /** The cart's lines lie open. */
  const isOpen = ref(false)
  let working: Promise<void> | undefined
  let onItsWay: CartChange | undefined
  /** How often something didn't get into the cart, which the guest is told. */
  let failures = 0

  function add(line: DishLine, num: number) {
    if (!num) return
    // The guest looks at what became of the last change before the next.
    if (page.inDoubt) return void page.getdata()
    const waiting = changes.value.find(
      (change) => !change.sent && change !== onItsWay && isAlike(change.line, line),
    )
    if (waiting) waiting.num += num
    else changes.value.push({ line, num, sent: false })
    working ??= work().finally(() => (working = undefined))
  }

  async function work() {
    do {
      while ((onItsWay = changes.value.find(({ sent }) => !sent))) await send(onItsWay)
      await reload()
      // What was tapped while the cart was loading comes after it: each answer knows of all that was sent before.
    } while (changes.value.some(({ sent }) => !sent))
  }

  async function send(change: CartChange) {
    // Taps up and down may have come to nothing.
    if (!change.num) return forget(change)
    const { answer, isLost } = await App.send<{ addmsg?: string }>(endpointOf(sellingLine, 'addcart'), {
      ...cartEntry(change.line, change.num),
      ...owner(),
    })
    if (answer && !isRefused(answer, '1')) {
      change.sent = true
      return changed(answer.addmsg)
    }
    forget(change)
    failures++
    if (answer) return App.error(answer.msg)
    // Nothing more is sent before the guest has seen what became of it.
    changes.value = changes.value.filter(({ sent }) => sent)
    if (isLost) await tellLost(page)
  }

  const forget = (change: CartChange) => (changes.value = changes.value.filter((other) => other !== change))

  /** To be called when a load begins; its answer then replaces the changes that the server had taken by that time. */
  function known() {
    const taken = changes.value.filter(({ sent }) => sent)
    return () => (changes.value = changes.value.filter((change) => !taken.includes(change)))
  }

  return {
    lines,
    isOpen,
    add,
    known,
    get isSending() {
      return !!onItsWay
    },
    /** Waits until all taps have reached the server. Answers whether the cart is what the guest sees. */
    async settled(): Promise<boolean> {
      const before = failures
      await working
      if (changes.value.length) await reload()
      return !changes.value.length && failures === before
    },

    /** One portion less of a dish; where several lines could be meant, the guest chooses in the cart. */
    takeOne(proid: number | string) {
      const line = onlyLine(lines.value, proid)
      if (line) add(line, -1)
      else isOpen.value = true
    },

    async clear() {
      await working
      const options = { quiet: true, waiting: false, lost: 'again' } as const
      if (await page.act(`${module}/cartclear`, owner(), options)) changed()
      await reload()
    },
  }
}
