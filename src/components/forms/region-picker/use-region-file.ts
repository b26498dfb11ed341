import { shallowRef } from 'vue'
import { hasFeature } from '@/app'

/** The `file` of a `RegionPicker`: some operators have regions of their own. */
export function useRegionFile() {
  const file = shallowRef<string>()
  hasFeature('plug_lodrine').then((has) => (file.value = has ? 'area_gaoxin.json' : undefined))
  return file
}
