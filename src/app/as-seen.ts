import { nextTick } from 'vue'
import { error, showLoading } from './dialogs'
import type { OpenPage } from './open-page'

/**
 * What is sent is what was shown. An order or a payment that has to wait for a load of its page, and an action that
 * asks for one since others may have been faster, go on only where that has changed nothing: else the member sees the
 * new content first. Other pages have too much that changes by itself, such as sales figures.
 */
export async function standsAsSeen(page: OpenPage, loadsAnew = false, tell = tellRenewed): Promise<boolean> {
  if (!page.loading && !loadsAnew) return true
  const seen = textOf(page)
  const load = loadsAnew && page.getdata()
  if (!(await showLoading(page.settled))) {
    // Who had to log in for it goes on afterwards.
    await load
    if (!load || page.closed || !(await page.settled())) return false
  }
  await nextTick()
  if (textOf(page) === seen) return true
  tell()
  return false
}

export const tellRenewed = () => error('内容已更新，请核对后再提交')

/** What moves by itself tells nothing new. */
const moving = 'time, [role=status], .turning-line'

function textOf({ scroller }: OpenPage): string {
  if (!scroller) return ''
  const words: string[] = []
  const texts = document.createTreeWalker(scroller, NodeFilter.SHOW_TEXT)
  while (texts.nextNode())
    if (!texts.currentNode.parentElement!.closest(moving)) words.push(texts.currentNode.textContent!.trim())
  return words.join(' ')
}
