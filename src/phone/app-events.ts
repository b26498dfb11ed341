import { platform } from './device'

interface Listener {
  foreground(): void
  background(): void
  /** The phone's back key. */
  back(): void
  /** A link from outside that the phone opened with the app. */
  link(address: string): void
}

export async function listenToPhone(listener: Listener) {
  document.addEventListener('visibilitychange', () =>
    document.hidden ? listener.background() : listener.foreground(),
  )
  if (platform() === 'web') return
  const { App } = await import('@capacitor/app')
  App.addListener('backButton', () => {
    // A film that fills the screen ends first.
    if (document.fullscreenElement) document.exitFullscreen()
    else listener.back()
  })
  App.addListener('appUrlOpen', ({ url }) => listener.link(url))
  // iOS tells the link that started the app like any later one. After a reload it has been followed.
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
  if (platform() === 'ios' || visit?.type === 'reload') return
  const start = await App.getLaunchUrl()
  if (start) listener.link(start.url)
}

/** Closes the app where the phone allows it. */
export async function exitApp() {
  if (platform() !== 'android') return
  const { App } = await import('@capacitor/app')
  await App.exitApp()
}

/** Starts the app anew at the page on top. */
export function restart() {
  location.reload()
}

export function isOnline(): boolean {
  return navigator.onLine
}

/** Calls `listener` whenever the network is there again; the answer ends it. */
export function onOnline(listener: () => void): () => void {
  window.addEventListener('online', listener)
  return () => window.removeEventListener('online', listener)
}
