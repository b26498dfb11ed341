import { shallowRef } from 'vue'
import { onShow } from '@/app'
import { keepStay, readStay, type Stay } from './stay'

/** The stay that the member looks for, the same on all pages. `changed` runs when its days are others. */
export function useStay(changed: () => void) {
  const stay = shallowRef(readStay())

  function take(next: Stay) {
    const { start, end } = stay.value
    stay.value = next
    if (next.start !== start || next.end !== end) changed()
  }
  onShow(() => take(readStay()))

  function choose(next: Stay) {
    keepStay(next)
    take(next)
  }
  return { stay, choose }
}
