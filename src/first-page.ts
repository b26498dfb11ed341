import { readLaunchData, openedLink } from './app/read-launch-data'
import { getopts, getparams, resolvePath } from './app/links'
import { livePath } from './app/moved-pages'
import { requestAddress } from './app/request-address'
import { askEarly } from './phone/http'
import { loadPage } from './views/load-page'
import { homeKeys, newestPlace, nowhere } from './views/pages/index/_index/place'

/**
 * Runs while the app itself is still on its way: a visit asks at once for what its first page needs. What gets lost of
 * the code is asked for again by the app.
 */
readLaunchData()
const link = livePath(openedLink())
const path = resolvePath(link)
const opt = getopts(getparams(link))

async function askFirst() {
  const { firstQuestions } = await import('./views/first-questions')
  const question = firstQuestions[path]?.(opt)
  if (question) askEarly(requestAddress(...question))
}

if (path === 'pages/index/index')
  askEarly(requestAddress('ApiIndex/index', homeKeys(opt, newestPlace(nowhere))))
else Promise.all([askFirst(), loadPage(path), import('./app/page-table')]).catch(() => {})
