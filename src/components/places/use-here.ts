import { ref } from 'vue'
import { App, isSet, placeFinder, thisPage, type PagedList } from '@/app'

/** Where the member is, as lists send it: what the shop's lists know, else what the phone finds out. */
export function useHere() {
  const { latitude = '', longitude = '' } = App.getLocationCache()
  const here = ref(
    isSet(latitude) && isSet(longitude) ? { latitude, longitude } : { latitude: '', longitude: '' },
  )
  const findPlace = placeFinder()

  /** Whether the phone has found out what wasn't known. No page waits for it. */
  async function locate(): Promise<boolean> {
    const found = isSet(here.value.latitude) ? undefined : await findPlace()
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
    /** Whether the place has become known. `pane` is what the list scrolls in, unless the page. */
    async follow(
      list: PagedList<object>,
      pane: () => Element | null | undefined = () => page.scroller,
    ): Promise<boolean> {
      const isFound = await locate()
      if (isFound && !pane()?.scrollTop) list.restart()
      return isFound
    },
  }
}
