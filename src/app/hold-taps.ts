/** A hurried second tap comes sooner, and nobody has read anything by then. */
export const timeToSee = 400
const timers = new WeakMap<HTMLElement, ReturnType<typeof setTimeout>>()

/**
 * What has just appeared takes no tap: it was meant for what lay there before. Scrolling works at once. Pages call it
 * when their content is there, and whatever lies over one through `page.addLayer`.
 */
export function holdTaps(appeared: HTMLElement) {
  clearTimeout(timers.get(appeared))
  appeared.dataset.holdsTaps = ''
  timers.set(
    appeared,
    setTimeout(() => delete appeared.dataset.holdsTaps, timeToSee),
  )
}

// The keyboard's "done" is a tap too.
addEventListener(
  'keydown',
  (event) => {
    const isHeld = event.key === 'Enter' && (event.target as Element).closest('[data-holds-taps]')
    if (!isHeld) return
    event.preventDefault()
    event.stopPropagation()
  },
  { capture: true },
)
