import { ref } from 'vue'
import { App, onShow, same, toList } from '@/app'
import type { GlassRecord } from '@/records/order'

/** The prescription that glasses are made from: the one the member has saved last on this phone. */
export function useGlassRecord(showglass: boolean) {
  const glassrecord = ref<GlassRecord>()
  const hasrecords = ref(false)
  /** The one that was chosen hasn't come yet: it must not be bought without. */
  const isMissing = () => !!App.getCache('_glass_record_id') && !glassrecord.value

  // The member may come back from writing, changing or deleting one.
  if (showglass) onShow(getglassrecord)

  async function getglassrecord() {
    const id = App.getCache('_glass_record_id') || glassrecord.value?.id || ''
    const answer = await App.post<{ data?: GlassRecord[] }>('ApiGlass/myrecord', {
      pagenum: 1,
      listrow: 1,
      id,
    })
    if (!answer) return
    const records = toList(answer.data)
    hasrecords.value ||= records.length > 0
    glassrecord.value = records.find((record) => same(record.id, id))
  }
  return { hasrecords, glassrecord, isMissing, getglassrecord }
}
