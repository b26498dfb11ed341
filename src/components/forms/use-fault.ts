import { computed, onMounted, onScopeDispose, shallowRef, watch, type ShallowRef } from 'vue'
import { thisPage } from '@/app'

/**
 * What is wrong with the field of this name, until it is mended or typed in. The field comes into view when that
 * is told.
 */
export function useFault(place: Readonly<ShallowRef<HTMLElement | null>>, name: () => string | undefined) {
  const page = thisPage()
  onScopeDispose(page.addField(name))
  /** The fault that the member is at work on. */
  const touched = shallowRef<object>()
  onMounted(() => place.value?.addEventListener('input', () => (touched.value = page.fault?.told)))

  const fault = computed(() => {
    const found = page.fault
    return found && found.field === name() && found.told !== touched.value ? found : undefined
  })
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
