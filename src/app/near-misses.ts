const buttons =
  'a, button, [role=button], [role=link], [role=tab], [role=checkbox], [role=radio], [role=switch]'

/** What lies under the finger, the topmost first, and which of it shows words or a picture there. */
interface Touch {
  under: Element[]
  shown: Element[]
}

/**
 * Small buttons also take the taps around them: they are larger to the finger than they look, and browsers lead a near
 * miss to the nearest one. That is for empty room alone: another control, and the words and pictures of the card around
 * the button, keep their own taps. An `.exact` button, which takes something away unasked, hears no near miss.
 */
export function sortNearMisses() {
  let touch: Touch | undefined
  const note = ({ clientX, clientY }: MouseEvent) => (touch = touchAt(clientX, clientY))
  const sort = (event: MouseEvent) => {
    const button = (event.target as Element).closest(buttons)
    // A key and the app itself press buttons without a finger.
    const touched = event.detail ? touch : undefined
    touch = undefined
    if (!button || !touched || touched.under.some((element) => button.contains(element))) return
    const meant = meantBeside(button, touched)
    if (!meant && !button.matches('.exact')) return
    event.preventDefault()
    event.stopImmediatePropagation()
    if (meant instanceof HTMLElement) meant.focus({ preventScroll: true })
    meant?.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }))
  }
  addEventListener('pointerdown', note, { capture: true })
  addEventListener('click', sort, { capture: true })
}

function touchAt(x: number, y: number): Touch {
  const holds = ({ left, right, top, bottom }: DOMRect) => x >= left && x <= right && y >= top && y <= bottom
  const showsWords = (element: Element) =>
    [...element.childNodes].some((node) => {
      if (!(node instanceof Text)) return false
      const words = document.createRange()
      words.selectNode(node)
      return [...words.getClientRects()].some(holds)
    })
  // Without what only a button's larger ground covers.
  const under = document.elementsFromPoint(x, y).filter((element) => holds(element.getBoundingClientRect()))
  return {
    under,
    shown: under.filter((element) => element.matches('img, svg, video') || showsWords(element)),
  }
}

/** What the finger has touched in place of the button that the tap went to. */
function meantBeside(button: Element, { under, shown }: Touch): Element | undefined {
  const other = under[0]?.closest(`${buttons}, input, textarea`)
  const meant = other?.contains(button) ? shown.find((element) => other.contains(element)) : other && under[0]
  return meant?.isConnected ? meant : undefined
}
