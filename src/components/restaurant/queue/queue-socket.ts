import { watch } from 'vue'
import { App, createChannel, onHide, onShow, thisPage } from '@/app'
import type { Loose } from '@/records/loose'

const moves = ['restaurant_queue_add', 'restaurant_queue_callno', 'restaurant_queue_cancel']

/**
 * The connection that a page of a restaurant's queue has of its own, in place of the app's, while it is in front.
 * A page that `listens` loads anew whenever a number moves. `bid` is whose queue it is, unless the page's link says it.
 */
export function useQueueSocket(
  token: () => string | undefined,
  { listens = false, bid }: { listens?: boolean; bid?: () => Loose | undefined } = {},
) {
  const page = thisPage()
  const queue = () => ({ aid: App.globalData.aid, bid: (bid ? bid() : page.opt.bid) ?? 0 })
  let giveBack: (() => void) | undefined
  let opened = 0

  const listening = {
    greeting: () => ({ type: 'restaurant_queue', data: queue() }),
    hear({ type }: { type: string }) {
      if (moves.includes(type)) page.getdata()
    },
    /** Numbers may have moved while there was no connection. */
    changed(isOpen: boolean) {
      if (isOpen && opened++) page.getdata()
    },
  }
  const channel = createChannel({ token: () => token() ?? '', ...(listens && listening) })

  let isShown = false
  function connect() {
    if (!isShown || !page.isload || giveBack) return
    giveBack = App.takeSocketOver()
    channel.open()
  }
  watch(() => page.isload, connect)
  onShow(() => {
    isShown = true
    connect()
  })
  onHide(() => {
    isShown = false
    channel.close()
    giveBack?.()
    giveBack = undefined
  })

  /** Tells everybody who looks at the queue. */
  return (type: string, more: object = {}) => channel.send({ type, data: { ...queue(), ...more } })
}
