import { computed, reactive } from 'vue'
import { isOn } from '@/app'
import type { Loose } from '@/records/loose'

interface Tickable {
  id: Loose
  /** The server may have ticked it already. */
  checked?: Loose | boolean
}

/** Rows of a list that the staff tick. What they have ticked stays so when the list loads anew. */
export function useTicks(rows: () => Tickable[]) {
  const own = reactive(new Map<string, boolean>())
  const isTicked = ({ id, checked }: Tickable) => own.get(String(id)) ?? isOn(checked)
  const ids = computed(() =>
    rows()
      .filter(isTicked)
      .map(({ id }) => id),
  )
  const areAll = computed(() => !!ids.value.length && ids.value.length === rows().length)
  const tick = ({ id }: Tickable, on: boolean) => own.set(String(id), on)
  return reactive({
    ids,
    areAll,
    isTicked,
    turn: (row: Tickable) => void tick(row, !isTicked(row)),
    turnAll() {
      const on = !areAll.value
      rows().forEach((row) => tick(row, on))
    },
    clear: () => own.clear(),
  })
}
