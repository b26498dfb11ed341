/*
 * Shows the camera's picture in a dialog until `watchForCode` hears a text, which settles the
 * choice. Watching is tied to the element's life: it starts at the mount and stops at the unmount.
 */
import { Dialog } from 'vant/es/dialog'
import 'vant/es/dialog/style/index'
import { h } from 'vue'
import { watchForCode } from '@/phone/scan'
import { choose } from './overlay'

const place = 'camera'

/** A browser's camera in a window, until it sees a code. */
export function showScanner(): Promise<string | undefined> {
  let stop = () => {}
  const film = (found: (text: string) => void) =>
    h('div', {
      id: place,
      style: { maxHeight: '60vh', marginTop: '.24rem', overflow: 'hidden' },
      // `watchForCode` gets an id, not an element, so it is called once the element exists.
      onVnodeMounted: () => (stop = watchForCode(place, found)),
      onVnodeBeforeUnmount: () => stop(),
    })
  return choose<string>(
    Dialog,
    () => ({
      title: '将二维码或条形码对准镜头',
      showConfirmButton: false,
      showCancelButton: true,
      cancelButtonText: '关闭',
      closeOnClickOverlay: true,
    }),
    { slots: (found) => ({ default: () => film(found) }) },
  )
}
