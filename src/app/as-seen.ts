import { nextTick } from 'vue'
import { error, showLoading } from './dialogs'
import type { OpenPage } from './open-page'

/**
 * What is sent is what was shown. An order or a payment that has to wait for a load of its page, and an action that
 * asks for one since others may have been faster, go on only where that has changed nothing: else the member sees the
 * new content first. `read` names the values that count, such as an amount; without it that is all that the page says.
 */
export async function standsAsSeen(
  page: OpenPage,
  loadsAnew = false,
  read?: () => unknown,
): Promise<boolean> {
  const isSame = !page.loading && !loadsAnew ? true : await staysSame(page, loadsAnew, read)
  if (isSame === false) {
    // Nothing may lie over what is new.
    page.layers.forEach((close) => close())
    tellRenewed()
  }
  return !!isSame
}

/** Whether the load under way, or a new one, leaves what `read` names as it was; nothing when it doesn't come whole. */
export async function staysSame(
  page: OpenPage,
  loadsAnew: boolean,
  read: () => unknown = () => lookOf(page),
): Promise<boolean | undefined> {
  const seen = JSON.stringify(read())
  const load = loadsAnew && page.getdata()
  if (!(await showLoading(page.settled))) {
    // Who had to log in for it goes on afterwards.
    await load
    if (!load || page.closed || !(await page.settled())) return undefined
  }
  await nextTick()
  return JSON.stringify(read()) === seen
}

export const tellRenewed = () => error('内容已更新，请核对后再提交')

/** What moves by itself tells nothing new: such as a count of visitors or sales, which is marked. */
const moving = 'time, [role=status], .turning-line, .moves'

/** All that the page says, and how its switches stand. */
function lookOf({ scroller }: OpenPage): string[] {
  if (!scroller) return []
  const words: string[] = []
  const texts = document.createTreeWalker(scroller, NodeFilter.SHOW_TEXT)
  while (texts.nextNode())
    if (!texts.currentNode.parentElement!.closest(moving)) words.push(texts.currentNode.textContent!.trim())
  const switches = scroller.querySelectorAll('[aria-checked]')
  return [...words, ...Array.from(switches, (one) => one.getAttribute('aria-checked')!)]
}
