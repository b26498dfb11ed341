import { tellRenewed } from './as-seen'
import { alert, error, showLoading } from './dialogs'
import { forgetAttempt, keepAttempt, openAttempt, timeToFinish } from './open-attempt'
import type { OpenPage } from './open-page'
import { lostWords } from './request'

/** What is done while nobody knows what became of an action: see `act.ts`. */

const linkOf = ({ path, query }: OpenPage) => `/${path}${query}`

/** The server may be at work on it from now on. */
export const noteAttempt = (page: OpenPage, endpoint: string, records?: string) =>
  keepAttempt(endpoint, { page: linkOf(page), records })

export const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms))

/** It may be tapped again. The page shows how things stand, as soon as the network is there. */
export function letTryAgain(page: OpenPage, words = lostWords) {
  error(words)
  if (!page.closed) void page.getdata()
}

/** Whether the app was closed or loaded anew, or the page left, while the last such action was under way. */
export async function wasCutOff(page: OpenPage, endpoint: string, proof?: string): Promise<boolean> {
  const attempt = openAttempt(endpoint)
  if (!attempt) return false
  // It may have been about something else, which its own page shows.
  const elsewhere = attempt.page === linkOf(page) ? undefined : attempt.page
  await tellLost(page, endpoint, '上一次的操作没有收到结果，', attempt.records ?? elsewhere, proof)
  return true
}

/** The member looks at what became of the last attempt before the next. */
export async function lookFirst(page: OpenPage) {
  await showLoading(page.getdata)
  if (!page.inDoubt) tellRenewed()
}

/**
 * Nobody knows what became of an action. Once no server can be at work on it any more, the member sees how things
 * stand, or the `records` that tell, before anything is sent again: nothing may lie over the page then.
 */
export async function tellLost(
  page: OpenPage,
  endpoint: string,
  what = '网络中断，刚才的操作',
  records?: string,
  proof = '最新的内容',
) {
  page.inDoubt = true
  const rest = (openAttempt(endpoint)?.at ?? 0) + timeToFinish - Date.now()
  if (rest > 0) await showLoading(() => pause(rest), '正在确认')
  // Another page has told it meanwhile, perhaps in another window.
  if (!openAttempt(endpoint)) return void (page.closed || (await lookFirst(page)))
  forgetAttempt(endpoint)
  page.layers.forEach((close) => close())
  if (!page.closed) await showLoading(page.getdata)
  await alert(`${what}可能已经完成。请先核对${proof}，再决定是否重试。`)
  if (records) page.goto(records)
}
