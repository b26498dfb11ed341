/** A hurried second tap comes sooner, and nobody has read anything by then. */
export const timeToSee = 400

/**
 * What has just appeared takes no tap: it was meant for what lay there before. A clear sheet lies over it for that time,
 * and a page scrolls with it. Pages call it when their content is there, and whatever lies over one through
 * `page.addLayer`. Where rows have moved up, whoever goes on tapping hasn't seen it yet (`untilStill`); tabs and searches
 * above them stand where they were.
 */
export function holdTaps(appeared: HTMLElement, untilStill = false) {
  const cover = document.createElement('div')
  cover.dataset.holdsTaps = untilStill ? 'rows' : ''
  appeared.append(cover)
  const end = () => setTimeout(() => cover.remove(), timeToSee)
  let timer = end()
  if (!untilStill) return
  cover.addEventListener('pointerdown', () => {
    clearTimeout(timer)
    timer = end()
  })
}

// The keyboard's "done" is a tap too.
addEventListener(
  'keydown',
  (event) => {
    if (event.key !== 'Enter' || !document.querySelector('[data-holds-taps]')) return
    event.preventDefault()
    event.stopPropagation()
  },
  { capture: true },
)
