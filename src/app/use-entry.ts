import { computed, reactive, shallowRef, watch, type WritableComputedRef } from 'vue'

/**
 * The entry of a form, filled by `read` from what the server sent. Each load renews the fields that the member hasn't
 * touched, and those alone.
 */
export function useEntry<T extends object>(read: () => T): T {
  const entry = reactive(copyOf(read())) as T
  let proposed = copyOf(read())
  watch(
    read,
    (next) => {
      for (const key in next) if (isAlike(entry[key], proposed[key])) entry[key] = copyOf(next[key])
      proposed = copyOf(next)
    },
    { flush: 'sync' },
  )
  return entry
}

const copyOf = <T>(value: T): T => (value === undefined ? value : JSON.parse(JSON.stringify(value)))
const isAlike = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b)

/**
 * A choice with a default: the member's own as long as it is offered, else what `propose` says. Several loads later it
 * is still theirs.
 */
export function useChoice<T>(
  propose: () => T,
  isOffered: (choice: T) => boolean = () => true,
): WritableComputedRef<T> {
  const own = shallowRef<{ choice: T }>()
  return computed({
    get: () => (own.value && isOffered(own.value.choice) ? own.value.choice : propose()),
    set: (choice) => (own.value = { choice }),
  })
}
