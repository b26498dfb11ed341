import { computed, onScopeDispose, watch, type ShallowRef } from 'vue'
import { thisPage } from '@/app'

/** What is wrong with the field of this name, until it is mended. The field comes into view when that is told. */
export function useFault(place: Readonly<ShallowRef<HTMLElement | null>>, name: () => string | undefined) {
  const page = thisPage()
  onScopeDispose(page.addField(name))
  const fault = computed(() => (page.fault?.field === name() ? page.fault : undefined))
  watch(
    () => fault.value?.told,
    (told) => {
      if (!told) return
      place.value?.querySelector<HTMLElement>('input, textarea')?.focus({ preventScroll: true })
      place.value?.scrollIntoView({ block: 'center', behavior: 'smooth' })
    },
    { flush: 'post' },
  )
  return fault
}
