import { watchEffect } from 'vue'
import { onOnline } from '@/phone/app-events'
import { onScreenHeight } from '@/phone/keyboard'
import { error } from './dialogs'
import { globalData } from './global-data'
import { lostWords } from './request'
import { rgbText } from './text'

/** What holds on every page: colours, lost pictures and code, fingers and the keyboard. */
export function tendScreen() {
  colourTheApp()
  calmMissingPictures()
  answerFingersAndKeys()
  makeRoomForKeyboard()
  tellLostCode()
}

/** The operator's colours for styles and controls. */
function colourTheApp() {
  watchEffect(() => {
    const { color1, color2, color1rgb, color2rgb, name } = globalData.initdata
    const look = document.documentElement.style
    const set = (variable: string, value?: string) => value && look.setProperty(variable, value)
    set('--color1', color1)
    set('--color2', color2)
    set('--color1-rgb', rgbText(color1rgb))
    set('--color2-rgb', rgbText(color2rgb))
    if (name) document.title = name
  })
}

/** A picture that didn't come leaves a quiet place, and is asked for again when the network is back. */
function calmMissingPictures() {
  const nothing = 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA='
  const calm = ({ target }: Event) => {
    if (!(target instanceof HTMLImageElement) || target.src === nothing) return
    target.dataset.missing = target.src
    target.src = nothing
  }
  const settle = ({ target }: Event) => {
    if (target instanceof HTMLImageElement && target.src !== nothing) delete target.dataset.missing
  }
  document.addEventListener('error', calm, true)
  document.addEventListener('load', settle, true)
  onOnline(() => {
    for (const picture of document.querySelectorAll<HTMLImageElement>('img[data-missing]'))
      if (picture.src === nothing) picture.src = picture.dataset.missing!
  })
}

function answerFingersAndKeys() {
  // iOS shows the press of a button only where somebody listens to touches.
  document.addEventListener('touchstart', () => {}, { passive: true })
  document.addEventListener('keydown', ({ key, target }) => {
    if (key === 'Enter' && target instanceof HTMLElement && target.matches('[role]:not(button, a, input)'))
      target.click()
  })
}

/** The app ends above the keyboard, and the field that one types in stays in sight. */
function makeRoomForKeyboard() {
  onScreenHeight((height) => {
    document.documentElement.style.setProperty('--screen-height', `${height}px`)
    // iOS has pushed the whole app up.
    window.scrollTo(0, 0)
    const field = document.activeElement
    if (field?.matches('input, textarea')) field.scrollIntoView({ block: 'nearest' })
  })
}

const lost = new WeakSet<object>()

/** A tap may need code that hasn't come yet: without the network it says so instead of doing nothing. */
function tellLostCode() {
  window.addEventListener('vite:preloadError', ({ payload }) => lost.add(payload))
  window.addEventListener('unhandledrejection', (event) => tellIfLost(event.reason) && event.preventDefault())
}

/** Whether something failed because its code hadn't come; the member is told so. */
export function tellIfLost(failure: object): boolean {
  if (!lost.has(failure)) return false
  error(lostWords)
  return true
}
