import { isBlocking } from './dialogs'
import { goback } from './navigation'
import { stack, topPage } from './page-stack'

const edge = 24
/** How far, as a part of the screen, or how quickly, in pixels per millisecond, a swipe leads back. */
const far = 0.35
const quick = 0.4
const slide = 200

/**
 * The way back that iPhones have in place of a key: from the left edge the finger pushes the page off the one
 * below. The shell's own gesture is off, and would know nothing of pop-ups.
 */
export function followBackSwipe() {
  let start: { x: number; y: number; at: number; page: HTMLElement } | undefined
  let pushed = 0

  document.addEventListener('touchstart', ({ touches }) => {
    const [{ clientX: x, clientY: y }] = touches
    const page = topPage()
    const isFree =
      touches.length === 1 && x < edge && stack.length > 1 && !page?.layers.length && !isBlocking()
    const element = page?.scroller?.closest<HTMLElement>('.page')
    start = isFree && element ? { x, y, at: Date.now(), page: element } : undefined
    pushed = 0
  })

  document.addEventListener(
    'touchmove',
    (event) => {
      if (!start) return
      const { clientX, clientY } = event.touches[0]
      const across = clientX - start.x
      if (!pushed && Math.abs(clientY - start.y) > across) return (start = undefined)
      event.preventDefault()
      pushed = Math.max(across, 1)
      move(start.page, `${pushed}px`)
    },
    { passive: false },
  )

  document.addEventListener('touchend', end)
  document.addEventListener('touchcancel', end)

  function end({ type }: TouchEvent) {
    if (!start || !pushed) return
    const { page, at } = start
    start = undefined
    const leaves =
      type === 'touchend' && (pushed > far * page.clientWidth || pushed / (Date.now() - at) > quick)
    page.style.transition = `transform ${slide}ms ease-out`
    move(page, leaves ? '100%' : '0px')
    setTimeout(() => {
      page.previousElementSibling?.classList.remove('beside')
      if (leaves) return goback()
      page.style.transform = page.style.transition = ''
    }, slide)
  }
}

/** The page below is seen beside the pushed one. */
function move(page: HTMLElement, distance: string) {
  page.style.transform = `translateX(${distance})`
  page.previousElementSibling?.classList.add('beside')
}
