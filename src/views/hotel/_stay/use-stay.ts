import { shallowRef } from 'vue'
import { onShow } from '@/app'
import { keepStay, readStay, type Stay } from './stay'

/** The stay that the member looks for, the same on all pages. `changed` runs once this page shows another one. */
export function useStay(changed: () => void) {
  const stay = shallowRef(readStay())

  function take(next: Stay) {
    if (JSON.stringify(next) === JSON.stringify(stay.value)) return
    stay.value = next
    changed()
  }
  onShow(() => take(readStay()))

  function choose(next: Stay) {
    keepStay(next)
    take(next)
  }
  return { stay, choose }
}
