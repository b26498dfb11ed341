import type { OpenPage } from './open-page'
import { topPage } from './page-stack'

/** The page, and which of its loads, that a request is sent for. */
export interface Sender {
  page?: OpenPage
  load?: number
  /** Its answer counts also when the page has closed. */
  outlives?: boolean
}

let loading: Sender | undefined

/** Requests that `step` sends before it first waits belong to `sender`, wherever its page stands. */
export function asSender<T>(sender: Sender, step: () => T): T {
  const before = loading
  loading = sender
  try {
    return step()
  } finally {
    loading = before
  }
}

/** Any other request belongs to the page on top. */
export function currentSender(): Sender {
  return loading ?? { page: topPage() }
}

/** False once the page has closed or loads anew: nobody waits for the answer any more. */
export function isAwaited({ page, load, outlives }: Sender): boolean {
  return outlives || (!page?.closed && (load === undefined || load === page?.loads))
}
