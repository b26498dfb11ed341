// What a screen must hold wherever it is drawn. Both functions run in the page.

/** Before the page's own scripts: remembers what listens for a tap. */
export function noteListeners() {
  // Shared through the window with lookOver(). Being weak, it doesn't keep removed elements alive.
  const listening = (window.listening = new WeakSet())
  const add = EventTarget.prototype.addEventListener
  EventTarget.prototype.addEventListener = function (type, ...rest) {
    // Listeners on the window or document say nothing about a single element, so they aren't
    // noted.
    if (type === 'click' && this instanceof Element) listening.add(this)
    return add.call(this, type, ...rest)
  }
}

/** One line for each thing on the visible page that a finger, an eye or a screen reader has trouble with. */
export function lookOver() {
  const height = 40
  const tappable =
    'button, input, textarea, a[href], [role=button], [role=link], [role=tab], [role=checkbox], [role=radio], [role=switch]'
  // A set, so that equal lines, as from repeated rows with the same words, are told once.
  const faults = new Set()
  // The browser turns the variable into the same form that computed styles have, so lookAtText can
  // compare the two as strings.
  const probe = document.body.appendChild(document.createElement('i'))
  probe.style.color = 'var(--text-hint)'
  const hint = getComputedStyle(probe).color
  probe.remove()
  // With popups open only the last visible one is looked at, since it lies over the rest;
  // otherwise the page itself is.
  const layers = [...document.querySelectorAll('.page:not(.covered) .van-popup')].filter(isSeen)
  const root = layers.at(-1) ?? document.querySelector('.page:not(.covered)')

  for (const element of root.querySelectorAll('*')) {
    if (!isSeen(element)) continue
    // A tap on a label reaches its field, so the label's whole area counts as the button.
    if (element.matches('input, textarea')) lookAtButton(element.closest('label') ?? element)
    else if (element.matches(tappable)) lookAtButton(element)
    else if (
      window.listening?.has(element) &&
      !element.matches('input, textarea, label, video, [class*=van-]')
    )
      if (!element.closest('.parse')) tell(element, 'takes taps without the role of a button or link')
    // Node type 3 is text. Only an element with words of its own is judged, not every box around
    // it.
    if ([...element.childNodes].some((node) => node.nodeType === 3 && node.data.trim())) lookAtText(element)
  }
  return [...faults]

  function tell(element, fault) {
    const name = element.tagName.toLowerCase() + (element.classList[0] ? '.' + element.classList[0] : '')
    faults.add(`${name} "${wordsOf(element)}" ${fault}`)
  }

  function wordsOf(element) {
    return (element.getAttribute('aria-label') ?? element.textContent).trim().slice(0, 16)
  }

  function isSeen(element) {
    const box = element.getBoundingClientRect()
    // Left and right aren't asked here, so that what leaves the screen sideways can still be told
    // by lookAtText.
    if (!box.width || !box.height || box.bottom < 0 || box.top > innerHeight) return false
    return element.checkVisibility({ opacityProperty: true, visibilityProperty: true })
  }

  function lookAtButton(button) {
    const parts = [button, ...button.querySelectorAll('img, svg, input, textarea')]
    // A name may come from its words, its labels, or a picture or field inside; "||" passes over
    // empty ones.
    const isNamed = [
      button.textContent,
      ...[...(button.labels ?? [])].map((label) => label.textContent),
      ...parts.map((one) => one.ariaLabel || one.alt || one.placeholder),
    ].some((name) => name?.trim())
    if (!isNamed && !button.matches('[title], .van-rate__item')) tell(button, 'has no name')
    const box = button.getBoundingClientRect()
    const x = box.left + box.width / 2
    const middle = box.top + box.height / 2
    // What lies behind a bar or outside its pane can't be judged.
    if (!holds(button, x, middle)) return lookAtCover(button, x, middle)
    // Goes pixel by pixel from the middle, at most 40 each way, as long as a tap still lands on
    // the button. So an area widened by a pseudo-element counts, and a part covered by something
    // else doesn't.
    let [top, bottom] = [middle, middle]
    while (top > middle - height && holds(button, x, top - 1)) top--
    while (bottom < middle + height && holds(button, x, bottom + 1)) bottom++
    // At the edge of the window the button may go on beyond it, so its height is unknown.
    const isCut = top <= 1 || bottom >= innerHeight - 1
    // The lower edge itself no longer hits: a button from 100 to 140 measures 100 to 139, so 39.
    // The two pixels of leeway allow for that and for rounding.
    if (bottom - top < height - 2 && !isCut && !button.matches('.van-picker-column__item'))
      tell(button, `is ${Math.round(bottom - top)}px high to the finger`)
  }

  /** Small buttons leave what is around them its taps, but may be too large themselves. */
  function lookAtCover(button, x, y) {
    const cover = document.elementFromPoint(x, y)?.closest(tappable)
    // One inside the other isn't covering: a tap there is meant for the inner one.
    if (!cover || cover.contains(button) || button.contains(cover)) return
    const { left, right, top, bottom } = cover.getBoundingClientRect()
    // Counts only if the middle lies in the cover's own box, not just in its widened tap area. In
    // another pane, such as a fixed bar over a list, the button can be scrolled free.
    if (x > left && x < right && y > top && y < bottom && paneOf(cover) === paneOf(button))
      tell(cover, `covers the middle of "${wordsOf(button)}"`)
  }

  /** What an element scrolls in, or stays in with a bar. */
  function paneOf(element) {
    // The root ends the climb for whatever lies inside it.
    const { overflowY, position } = getComputedStyle(element)
    const ends = element === root || /auto|scroll/.test(overflowY) || /fixed|sticky/.test(position)
    return ends ? element : paneOf(element.parentElement)
  }

  function holds(button, x, y) {
    // A label isn't among the tappable ones, so it is sought by its own name; a hit on the field
    // inside then counts for it too.
    const kind = button.matches('label') ? 'label' : tappable
    return document.elementFromPoint(x, y)?.closest(kind) === button
  }

  function lookAtText(element) {
    const style = getComputedStyle(element)
    const box = element.getBoundingClientRect()
    // Measures the words, not the box. Where overflow isn't visible they are cut or scrolled and
    // don't run over.
    if (style.overflowX === 'visible' && style.display !== 'inline' && endOfText(element) > box.right + 2)
      tell(element, 'is wider than its place')
    if (element.matches('.one-line') && /flex|grid/.test(style.display))
      tell(element, 'is a flex box, which cuts its words without “…”')
    if (box.right > innerWidth + 2 && !scrollsSideways(element)) tell(element, 'leaves the screen')
    const ground = groundOf(element, box)
    const colour = colourOf(style.color)
    // Coloured grounds and letters are the operator's.
    if (!ground || !isGrey(colour) || !isGrey(ground) || element.closest(':disabled')) return
    const contrast = contrastOf(colour, ground)
    // Hints may be fainter. Grey 119 on white has about 4.48 : 1: enough for a hint, too little
    // for other text.
    const least = style.color === hint ? 3 : 4.5
    if (contrast < least) tell(element, `stands out with ${contrast.toFixed(1)} : 1`)
  }

  function endOfText(element) {
    const range = document.createRange()
    const texts = [...element.childNodes].filter((node) => node.nodeType === 3)
    // A range around the text node gives the place of the words even where they stick out of the
    // element.
    return Math.max(...texts.map((node) => (range.selectNode(node), range.getBoundingClientRect().right)))
  }

  function scrollsSideways(element) {
    for (let one = element; one; one = one.parentElement)
      if (getComputedStyle(one).overflowX !== 'visible') return one !== root
    return false
  }

  /** The colour behind the text; nothing where that is a picture or shines through. */
  function groundOf(element, { left, top, width, height }) {
    // The list goes from the topmost element down. If the text's own element isn't hit there, its
    // ground can't be known.
    const behind = document.elementsFromPoint(left + width / 2, top + height / 2)
    if (!behind.includes(element)) return undefined
    for (const one of behind.slice(behind.indexOf(element))) {
      const { backgroundImage, backgroundColor } = getComputedStyle(one)
      if (backgroundImage !== 'none' || one.matches('img, video, svg')) return undefined
      const colour = colourOf(backgroundColor)
      // An opaque colour is the ground, a fully transparent one lets the search go on, and
      // anything between would mix with what lies below.
      if (colour[3] === 1) return colour
      if (colour[3] > 0) return undefined
    }
    return undefined
  }

  function colourOf(text) {
    // "rgb(34, 34, 34)" becomes [34, 34, 34, 1]: without a fourth number the colour is opaque.
    const [r, g, b, a = 1] = text.match(/[\d.]+/g).map(Number)
    return [r, g, b, a]
  }

  function isGrey([r, g, b]) {
    // Slightly tinted greys pass: 100, 110, 120 differ by 20.
    return Math.max(r, g, b) - Math.min(r, g, b) < 24
  }

  function contrastOf(one, other) {
    // The lighter one goes on top, so the order of the arguments doesn't matter; black and white
    // give 1.05 / 0.05 = 21.
    const [light, dark] = [one, other].map(lightOf).sort((a, b) => b - a)
    return (light + 0.05) / (dark + 0.05)
  }

  function lightOf([r, g, b]) {
    // Undoes the sRGB curve to get linear light, as the WCAG contrast ratio needs; 3294 is about
    // 255 × 12.92.
    const parts = [r, g, b].map((part) =>
      part / 255 <= 0.04 ? part / 3294 : ((part / 255 + 0.055) / 1.055) ** 2.4,
    )
    return 0.2126 * parts[0] + 0.7152 * parts[1] + 0.0722 * parts[2]
  }
}
