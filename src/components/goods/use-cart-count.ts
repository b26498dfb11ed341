import { ref } from 'vue'
import { thisPage } from '@/app'

/** How many pieces lie in the cart, for a page whose answer tells it. */
export function useCartCount() {
  const page = thisPage()
  const cartnum = ref(0)

  /** Counts what `step` puts into the cart. */
  async function adding(step: () => Promise<{ num: number } | void>) {
    const { loads } = page
    const added = await step()
    // A load in between, as after a login, may know of it already or not.
    if (added && page.loads !== loads) page.getdata()
    else if (added) cartnum.value += added.num
  }
  return { cartnum, adding }
}
