import { onMounted, onScopeDispose, watch } from 'vue'
import { alert } from './dialogs'
import type { OpenPage } from './open-page'
import { topPage } from './page-stack'
import type { ApiAnswer } from './request'
import { renewWhenOutdated } from './stay-current'
import { thisPage } from './this-page'

/**
 * What every page begins with. It loads the page: with `load`, which asks the server, keeps what it needs and
 * calls `page.loaded()`, and with what `useAnswer` and `usePagedList` add. It also loads the page again when it comes
 * back to the front and may have become outdated.
 */
export function usePage(load?: () => unknown): OpenPage {
  const page = thisPage()
  if (load) useLoad(load)
  renewWhenOutdated(page)
  // The parts of the page have added their loads by then.
  onMounted(page.getdata)
  return page
}

/** Adds a load to the page; all its loads run together, when it opens and whenever it loads anew. */
export function useLoad(load: () => unknown) {
  onScopeDispose(thisPage().onLoad(load))
}

/**
 * Tells a refused load: its message, then its link. Without a link the page goes back or on when `then` says so;
 * with neither message nor link the member has no right to see it.
 */
export async function refuseLoad<T extends ApiAnswer>(
  page: OpenPage,
  answer: T,
  then?: 'back' | 'back unless loaded' | ((answer: T) => void),
  denial = '您无查看权限',
) {
  const { msg, url } = answer
  // The load is over, however long the member reads why.
  page.loading = page.refreshing = false
  if (msg || !url) await alert(msg || denial)
  if (url) {
    page.goto(url)
    if (!page.isload) leaveOnReturn(page)
  } else if (typeof then === 'function') then(answer)
  // The page below still shows what has just been refused.
  else if (then === 'back' || (then && !page.isload)) page.goback(true)
}

/** An empty page that has led elsewhere isn't stopped at on the way back, unless it loads then. */
async function leaveOnReturn(page: OpenPage) {
  await new Promise((end) => watch(() => topPage() === page, end, { once: true }))
  if ((await page.inFront()) && !page.loading && !page.isload) page.goback()
}
