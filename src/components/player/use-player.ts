import { reactive } from 'vue'
import { onHide, thisPage } from '@/app'
import { foreground } from '@/app/foreground'
import { topPage } from '@/app/page-stack'

interface PlayerOptions {
  /** Tells the server how far it is: every ten seconds of playing, at each pause, at the end and on leaving. */
  report?: () => void
  /** Hears each new position; `stopAt` in it ends what may be heard or seen. */
  moved?: (position: number, length: number) => void
  /** Asked before the listener moves on; true: it stays where it is. */
  locked?: (position: number) => boolean
  /** The end has been reported. */
  ended?: () => void
  /** Runs before it tries again what failed: the address of the file may have expired. */
  renew?: () => Promise<void>
}

const pause = 10_000

/**
 * Plays a film or a sound: `<audio :ref="player.mount" :src="…" />`. Its page falls silent when another one covers it
 * or when it closes; while another app is in front the sound goes on, as far as the phone lets it.
 */
export function usePlayer({ report, moved, locked, ended, renew }: PlayerOptions = {}) {
  const page = thisPage()
  let media: HTMLMediaElement | undefined
  let timer: ReturnType<typeof setInterval>

  const player = reactive({
    isPlaying: false,
    /** It has to load before it goes on. */
    isWaiting: false,
    /** It didn't load; `play` tries again. */
    isFailed: false,
    /** In seconds. What is set before the file is there is where it begins. */
    position: 0,
    /** 0 until it is known. */
    length: 0,

    mount(element: unknown) {
      if (!element || element === media) return
      media = element as HTMLMediaElement
      for (const [event, hear] of Object.entries(events)) media.addEventListener(event, hear)
    },
    /** Without a sound; the phone may want it so until there was a tap. */
    isMuted: false,
    /** False: the phone wants a tap first. Nothing happens then. */
    async play(): Promise<boolean> {
      if (media?.error) {
        await renew?.()
        media.load()
      }
      const failure = await media?.play().then(
        () => undefined,
        (failure: Error) => failure,
      )
      return failure?.name !== 'NotAllowedError'
    },
    pause: () => media?.pause(),
    mute(isMuted: boolean) {
      if (media) media.muted = player.isMuted = isMuted
    },
    seek(position: number) {
      if (media) media.currentTime = player.position = position
    },
    /** The listener wants to be there. */
    move(position: number) {
      if (!locked?.(position)) player.seek(position)
    },
    /** Stops there and leaves the full screen: the page has something to say. */
    stopAt(position: number) {
      player.pause()
      player.seek(position)
      if (document.fullscreenElement) void document.exitFullscreen()
      // Some phones have a full screen of their own for films.
      ;(media as { webkitExitFullscreen?: () => void } | undefined)?.webkitExitFullscreen?.()
    },
    setRate(rate: number) {
      if (media) media.defaultPlaybackRate = media.playbackRate = rate
    },
  })

  const events = {
    loadedmetadata() {
      player.length = lengthOf(media!)
      // Also after a call, during which the phone may have let go of the file. What has ended begins anew.
      const isOver = player.length > 0 && player.position >= player.length
      if (player.position) player.seek(isOver ? 0 : player.position)
    },
    durationchange: () => void (player.length = lengthOf(media!)),
    /** A film has controls of its own to move with. */
    seeking() {
      if (locked?.(media!.currentTime)) player.seek(player.position)
    },
    timeupdate() {
      // Only what is played counts: a wish to be elsewhere has been heard already, and a file that loads anew is at 0.
      if (media!.seeking || !media!.readyState) return
      moved?.(media!.currentTime, player.length)
      player.position = media!.currentTime
    },
    play() {
      // What loads slowly doesn't begin under another page.
      if (topPage() !== page) return media!.pause()
      player.isPlaying = true
      clearInterval(timer)
      if (report) timer = setInterval(report, pause)
    },
    waiting: () => void (player.isWaiting = true),
    playing: () => void (player.isWaiting = false),
    pause() {
      player.isPlaying = player.isWaiting = false
      clearInterval(timer)
      if (!media!.ended) report?.()
    },
    ended() {
      report?.()
      ended?.()
    },
    loadstart: () => void (player.isFailed = false),
    error() {
      if (player.isPlaying) report?.()
      player.isPlaying = false
      player.isFailed = true
      clearInterval(timer)
    },
  }

  onHide(() => {
    if (!player.isPlaying) return
    if (page.closed || foreground.value) player.pause()
    else report?.()
  })
  return player
}

export type Player = ReturnType<typeof usePlayer>

const lengthOf = ({ duration }: HTMLMediaElement) => (Number.isFinite(duration) ? duration : 0)
