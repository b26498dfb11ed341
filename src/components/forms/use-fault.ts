import {
  computed,
  inject,
  onMounted,
  onScopeDispose,
  provide,
  shallowRef,
  watch,
  type InjectionKey,
  type ShallowRef,
} from 'vue'
import { thisPage } from '@/app'
import type { Field } from '@/app/faults'

const partKey: InjectionKey<string> = Symbol('part')

/** The fields in this component belong to a part of the page that has others like them beside it. */
export const beginPart = (name: string) => provide(partKey, name)

/**
 * What is wrong with the field of this name, until it is mended or typed in. The field comes into view when that
 * is told.
 */
export function useFault(place: Readonly<ShallowRef<HTMLElement | null>>, name: Field['name']) {
  const page = thisPage()
  const field = { name, part: inject(partKey, undefined) }
  onScopeDispose(page.addField(field))
  /** The fault that the member is at work on. */
  const touched = shallowRef<object>()
  onMounted(() => place.value?.addEventListener('input', () => (touched.value = page.fault?.told)))

  const fault = computed(() => {
    const found = page.fault
    return found?.field === field && found.told !== touched.value ? found : undefined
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
