import { alert, confirm, error, showLoading, success } from './dialogs'
import type { OpenPage } from './open-page'
import { post, type Answer, type ApiAnswer } from './request'

export interface ActOptions<T = object> {
  /** Asked first; without it the action starts at once. */
  confirm?: string
  /** Shown while the answer is awaited; false for what is done in an instant. */
  waiting?: string | false
  /** By default every status but 0 is a success; '1' takes that one alone. */
  success?: '1'
  /** How a refusal is told: a toast, or an alert that must be confirmed. */
  refusal?: 'toast' | 'alert'
  /** What a success says, in place of the answer's own words. */
  message?: string
  /** What follows the success toast: load the page anew, go back (and refresh the page there), or a step. */
  then?: 'reload' | 'back' | 'back and refresh' | ((answer: Answer<T>) => void)
  /** What follows a refusal, once it has been told. */
  refused?: ActOptions<T>['then']
  /** false: the success needs no toast and `then` follows at once. */
  quiet?: boolean
}

const timeToRead = 1000

/**
 * Confirm, send, tell, go on. The page takes no other action from the tap until the next step has run, so
 * that a hurried second tap does nothing. Answers the answer of a success.
 */
export async function act<T extends object>(
  page: OpenPage,
  endpoint: string,
  data: object,
  options: ActOptions<T> = {},
): Promise<Answer<T> | undefined> {
  if (page.acting) return undefined
  page.acting = true
  let wait = 0
  let step: (() => void) | undefined
  try {
    if (options.confirm && !(await confirm(options.confirm))) return undefined
    if (options.waiting !== false) showLoading(options.waiting ?? '提交中')
    const answer = await post<T>(endpoint, data)
    showLoading(false)
    if (!answer) return undefined
    if (isRefused(answer, options.success)) {
      if (options.refusal === 'alert') await alert(answer.msg)
      else error(answer.msg)
      step = nextStep(page, answer, options.refused)
      return undefined
    }
    if (!options.quiet) {
      success(options.message || answer.msg)
      wait = timeToRead
    }
    step = nextStep(page, answer, options.then)
    return answer
  } finally {
    setTimeout(() => {
      page.acting = false
      if (!page.closed) step?.()
    }, wait)
  }
}

export function isRefused({ status }: ApiAnswer, success?: '1'): boolean {
  return success ? Number(status) !== 1 : String(status) === '0'
}

function nextStep<T>(page: OpenPage, answer: Answer<T>, then: ActOptions<T>['then']) {
  if (!then) return undefined
  if (typeof then === 'function') return () => then(answer)
  return then === 'reload' ? page.getdata : () => page.goback(then === 'back and refresh')
}
