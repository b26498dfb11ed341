import { isBlocking } from './dialogs'
import { closeLayer, goback } from './navigation'
import { stack, topPage } from './page-stack'

const edge = 24
/** How far, as a part of the screen, or how quickly, in pixels per millisecond, a swipe leads back. */
const far = 0.35
const quick = 0.4
const slide = 200

/**
 * The way back that iPhones have in place of a key: from the left edge the finger pushes the page off the one
 * below, or undoes a step within the page. The shell's own gesture is off, and would know nothing of pop-ups.
 */
export function followBackSwipe() {
  let start: { x: number; y: number; at: number; page: HTMLElement; isStep: boolean } | undefined
  let pushed = 0

  document.addEventListener('touchstart', ({ touches, target }) => {
    const [{ clientX: x, clientY: y }] = touches
    const page = topPage()
    const isStep = !!page?.layers.length
    // What lies over the page has fingers of its own.
    const leadsBack = isStep ? page.scroller?.contains(target as Node) : stack.length > 1
    const isFree = touches.length === 1 && x < edge && leadsBack && !isBlocking()
    const element = page?.scroller?.closest<HTMLElement>('.page')
    start = isFree && element ? { x, y, at: Date.now(), page: element, isStep } : undefined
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
      if (!start.isStep) move(start.page, `${pushed}px`)
    },
    { passive: false },
  )

  document.addEventListener('touchend', end)
  document.addEventListener('touchcancel', end)

  function end({ type }: TouchEvent) {
    if (!start || !pushed) return
    const { page, at, isStep } = start
    start = undefined
    const leaves =
      type === 'touchend' && (pushed > far * page.clientWidth || pushed / (Date.now() - at) > quick)
    if (isStep) return void (leaves && closeLayer())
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
