import { error } from './dialogs'
import { holdTaps, timeToSee } from './hold-taps'

/**
 * Says why another number stands there than was typed. The tap that has led to it presses nothing, nor does a hurried
 * second one: what it would confirm is to be seen first.
 */
export function tellCorrection(words: string) {
  error(words)
  const drop = (event: Event) => {
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  addEventListener('click', drop, { capture: true })
  setTimeout(() => removeEventListener('click', drop, { capture: true }), timeToSee)
  holdTaps(document.body)
}
