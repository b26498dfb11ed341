const buttons =
  'a, button, [role=button], [role=link], [role=tab], [role=checkbox], [role=radio], [role=switch]'

/**
 * Small buttons also take the taps around them: they are larger to the finger than they look, and browsers lead a near
 * miss to the nearest one. That is for empty room alone: another control, and the words and pictures of the card around
 * the button, keep their own taps.
 */
export function sortNearMisses() {
  let finger = { x: 0, y: 0 }
  addEventListener('pointerdown', ({ x, y }) => (finger = { x, y }), { capture: true })
  addEventListener(
    'click',
    (event) => {
      // Neither a key nor the app itself has a finger.
      const button = event.detail ? (event.target as Element).closest(buttons) : undefined
      if (!button || isOver(finger, event.target as Element) || isOver(finger, button)) return
      const meant = meantBeside(button, finger)
      if (!meant) return
      event.preventDefault()
      event.stopImmediatePropagation()
      if (meant instanceof HTMLElement) meant.focus({ preventScroll: true })
      meant.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }))
    },
    { capture: true },
  )
}

interface Finger {
  x: number
  y: number
}

/** What the finger has touched, when that is no empty room. */
function meantBeside(button: Element, finger: Finger): Element | undefined {
  const touched = document
    .elementsFromPoint(finger.x, finger.y)
    .filter((element) => !button.contains(element) && isOver(finger, element))
  const other = touched[0]?.closest(`${buttons}, input, textarea`)
  if (!other?.contains(button)) return other ? touched[0] : undefined
  return touched.find((element) => other.contains(element) && showsThere(element, finger))
}

function showsThere(element: Element, finger: Finger): boolean {
  if (element.matches('img, svg, video')) return true
  const range = document.createRange()
  return [...element.childNodes].some((node) => {
    range.selectNode(node)
    return node instanceof Text && [...range.getClientRects()].some((line) => holds(line, finger))
  })
}

const isOver = (finger: Finger, element: Element) => holds(element.getBoundingClientRect(), finger)

const holds = ({ left, right, top, bottom }: DOMRect, { x, y }: Finger) =>
  x >= left && x <= right && y >= top && y <= bottom
