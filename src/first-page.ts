import { livePath } from './app/moved-pages'
import { loadPage } from './views/load-page'

/**
 * Runs while the app itself is still on its way: a visit that begins at a link asks at once for what its page needs.
 * What gets lost here is asked for again by the app.
 */
const [, link] = /^#(\/[^?]+)/.exec(location.hash) ?? []
if (link && link !== '/pages/index/index')
  Promise.all([loadPage(livePath(link).slice(1)), import('./app/page-table')]).catch(() => {})
