import { App, onHide, onShow } from '@/app'
import { watchPercent } from '@/components/player/progress'
import type { ShortVideo } from '@/records/short-video'

const pause = 7000

/** Tells the server which videos are played, and where it wants to know how far each is watched. */
export function useWatchReports(current: () => ShortVideo | undefined, isWanted: () => boolean) {
  let percent = 0
  /** As the server takes it: "53.0", and "" before the first film has begun. */
  let jindu: string | number = ''
  let timer: ReturnType<typeof setInterval>

  function addlook() {
    const video = current()
    if (video && isWanted()) App.report('ApiShortvideo/addlook', { id: video.id, jindu }, 'POST')
  }
  function restart() {
    clearInterval(timer)
    timer = setInterval(addlook, pause)
  }
  onShow(restart)
  onHide(() => {
    clearInterval(timer)
    addlook()
  })

  return {
    moved(position: number, length: number) {
      // Seen once is seen, however often it begins again.
      if (percent === 100) return
      percent = watchPercent(position, length)
      jindu = percent.toFixed(1)
      if (percent === 100) addlook()
    },
    /** Another video has come to the front. */
    turned(from: ShortVideo, to: ShortVideo) {
      App.report('ApiShortvideo/updateviewnum', { id: to.id, oldid: from.id, oldjindu: jindu }, 'POST')
      jindu = percent = 0
      restart()
    },
  }
}
