import { ref } from 'vue'
import { App, isSet, onShow, same, toList } from '@/app'
import type { GlassRecord } from '@/records/order'

/** The prescription that glasses are made from: the one the member has saved last on this phone. */
export function useGlassRecord(showglass: boolean) {
  const glassrecord = ref<GlassRecord>()
  const hasrecords = ref(false)
  let wanted: GlassRecord['id'] = ''
  /** The one that was chosen hasn't come yet: nothing may be bought without it, or with the one before. */
  const isMissing = () => isSet(wanted) && !same(glassrecord.value?.id, wanted)

  // The member may come back from writing, changing or deleting one.
  if (showglass) onShow(getglassrecord)

  async function getglassrecord() {
    const kept = App.getCache('_glass_record_id') as GlassRecord['id']
    const id = (wanted = isSet(kept) ? kept : wanted)
    const answer = await App.post('ApiGlass/myrecord', {
      pagenum: 1,
      listrow: 1,
      id,
    })
    if (!answer || id !== wanted) return
    const records = toList(answer.data)
    hasrecords.value ||= records.length > 0
    glassrecord.value = records.find((record) => same(record.id, id))
    // It has been deleted.
    if (!glassrecord.value) wanted = ''
  }
  return { hasrecords, glassrecord, isMissing, getglassrecord }
}
