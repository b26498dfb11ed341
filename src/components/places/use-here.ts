import { ref } from 'vue'
import { App, isSet } from '@/app'

/** Where the member is, as lists send it: what the shop's lists know, else what the phone finds out. */
export function useHere() {
  const { latitude = '', longitude = '' } = App.getLocationCache()
  const here = ref(
    isSet(latitude) && isSet(longitude) ? { latitude, longitude } : { latitude: '', longitude: '' },
  )

  /** Whether the phone has found out what wasn't known. No page waits for it. */
  async function locate(): Promise<boolean> {
    const found = isSet(here.value.latitude) ? undefined : await App.getLocation()
    if (found) here.value = found
    return !!found
  }

  return { here, locate }
}
