import { createApp, h, ref, type Component, type VNode } from 'vue'
import { topPage } from './page-stack'

/**
 * Shows a control over everything and answers what is chosen in it: nothing when the member closes it, also
 * with the back key, or when the page below ends, unless it is news to be read in any case. It leaves nothing
 * behind.
 */
export function choose<T>(
  control: Component,
  props: (choose: (result: T) => void) => object,
  {
    isNews = false,
    slots,
  }: { isNews?: boolean; slots?: (choose: (result: T) => void) => Record<string, () => VNode> } = {},
) {
  return new Promise<T | undefined>((resolve) => {
    const show = ref(false)
    const page = topPage()
    const endings = [page?.addLayer(close), isNews ? undefined : page?.onClose(close)]
    const place = document.createElement('div')
    const app = createApp(() =>
      h(
        control,
        {
          ...props(take),
          show: show.value,
          'onUpdate:show': close,
          // A step back in the browser's history isn't always one of the member's.
          closeOnPopstate: false,
          onClosed() {
            resolve(undefined)
            app.unmount()
            place.remove()
          },
        },
        slots?.(take),
      ),
    )
    document.body.append(place)
    app.mount(place)
    show.value = true

    function take(result: T) {
      resolve(result)
      close()
    }

    function close() {
      show.value = false
      endings.forEach((end) => end?.())
    }
  })
}
