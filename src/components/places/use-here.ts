import { ref } from 'vue'
import { App, isSet, thisPage, type PagedList } from '@/app'

/** Where the member is, as lists send it: what the shop's lists know, else what the phone finds out. */
export function useHere() {
  const { latitude = '', longitude = '' } = App.getLocationCache()
  const here = ref(
    isSet(latitude) && isSet(longitude) ? { latitude, longitude } : { latitude: '', longitude: '' },
  )
  let isAsked = isSet(here.value.latitude)

  /** Whether the phone has found out what wasn't known. It is asked once, and no page waits for it. */
  async function locate(): Promise<boolean> {
    if (isAsked) return false
    isAsked = true
    const found = await App.getLocation()
    if (found) here.value = found
    return !!found
  }

  return { here, locate }
}

/**
 * For a list of what is near: it doesn't wait for the phone to find out where it is. Its `keys` hold `nearby`, and
 * `follow` begins it anew once the place is known, unless the member reads on in it by then.
 */
export function useNearby() {
  const page = thisPage()
  const { here, locate } = useHere()
  let sent = here.value

  return {
    here,
    /** Further rows go by the place by which the first ones were found. */
    nearby: (isAnew: boolean) => (isAnew ? (sent = here.value) : sent),
    /** Whether the place has become known. */
    async follow(list: PagedList<object>): Promise<boolean> {
      const isFound = await locate()
      if (isFound && !page.scroller?.scrollTop) list.restart()
      return isFound
    },
  }
}
