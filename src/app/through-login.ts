import { topPage } from './page-stack'
import { thisPage } from './use-page'

/** What was typed, by the link of its page and the name of its form. */
const kept = new Map<string, object>()

/**
 * For the entry of a form that guests can fill in. Who has to log in before it is sent comes back to the page anew, and
 * finds it there again. `form` tells one of several on a page from the others.
 */
export function keepThroughLogin<T extends object>(entry: T, form: number | string = ''): T {
  const page = thisPage()
  const key = `${page.path}${page.query} ${form}`
  Object.assign(entry, kept.get(key))
  kept.delete(key)
  page.onClose(() => {
    if (topPage()?.path === 'pages/index/login') kept.set(key, { ...entry })
  })
  return entry
}
