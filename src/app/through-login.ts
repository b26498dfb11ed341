import type { OpenPage } from './open-page'
import { stack, topPage } from './page-stack'
import { thisPage } from './use-page'

/** What was typed, by the link of its page. */
const kept = new Map<string, object>()

/**
 * For the entry of a form that guests can fill in. Who has to log in before it is sent comes back to the page anew, and
 * finds it there again.
 */
export function keepThroughLogin<T extends object>(entry: T): T {
  const page = thisPage()
  const link = page.path + page.query
  Object.assign(entry, kept.get(link))
  kept.delete(link)
  page.onClose(() => {
    if (topPage()?.path === 'pages/index/login') kept.set(link, { ...entry })
  })
  return entry
}

/** Back to the page below, which loads anew; to `link` where a login on the way has closed that page. */
export function backTo(page: OpenPage, link: string) {
  if (stack.length > 1) page.goback(true)
  else page.goto(link, 'redirect')
}
