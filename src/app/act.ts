import { alert, confirm, error, showLoading, success } from './dialogs'
import { forgetAttempt, keepAttempt, openAttempt, timeToFinish } from './open-attempt'
import type { OpenPage } from './open-page'
import { isRefused, type Success } from './refusal'
import { lostWords, send, type Answer } from './request'

export interface ActOptions<T = object> {
  /** How the server wants to be asked, unless by POST. */
  method?: 'GET'
  /** Asked first; without it the action starts at once. A step may ask more than one thing, or look something up. */
  confirm?: string | (() => Promise<boolean>)
  /** Shown while the answer is awaited; false for what is done in an instant. */
  waiting?: string | false
  /** By default every status but 0 is a success. */
  success?: Success<Answer<T>>
  /** How a refusal is told: a toast, or an alert that must be confirmed. */
  refusal?: 'toast' | 'alert'
  /** What a success says, in place of the answer's own words. */
  message?: string
  /** What follows the success toast: load the page anew, go back (and refresh the page there), or a step. */
  then?: 'reload' | 'back' | 'back and refresh' | ((answer: Answer<T>) => void)
  /** What follows a refusal, once it has been told. */
  refused?: ActOptions<T>['then']
  /** The success needs no toast and `then` follows at once. Some answers may need one. */
  quiet?: boolean | ((answer: Answer<T>) => boolean)
  /**
   * No answer came, and the server may have done it or not. Unless said, the member is told so, and can't try
   * again before the page has loaded anew. 'again': doing it twice does no harm; a refusal of the second time is
   * told as what it may be. A step finds out and answers the answer that got lost, or false when nothing was done.
   */
  lost?: 'again' | (() => Promise<Answer<T> | false | undefined>)
}

const timeToRead = 1000
/** A hurried second tap; whoever stays on the page needn't wait longer. */
const secondTap = 400
/** What the page has sent that may be sent again, while nobody knows whether it was done. */
const unsure = new WeakMap<OpenPage, string>()

/**
 * Confirm, send, tell, go on. The page takes no other action from the tap until the next step has run, so
 * that a hurried second tap does nothing; where another page has opened over it meanwhile, that is once it is in front
 * again. Answers the answer of a success.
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
    // The member looks at what became of the last attempt before the next.
    if (page.inDoubt) return void (await page.getdata())
    if (await wasCutOff(page, endpoint)) return undefined
    // What is sent stands on what the page is about to show.
    if (page.loading && !(await showLoading(page.settled))) return undefined
    const asked = options.confirm
    if (asked && !(await (typeof asked === 'function' ? asked() : confirm(asked)))) return undefined
    if (options.lost !== 'again') keepAttempt(endpoint)
    const answer = await answerOf(page, endpoint, data, options)
    forgetAttempt(endpoint)
    if (!answer) return undefined
    const isRepeated = unsure.get(page) === endpoint
    unsure.delete(page)
    if (isRefused(answer, options.success)) {
      if (isRepeated) return void (await tellLost(page, `${answer.msg || '操作失败'}。上一次没有收到结果，`))
      if (options.refusal === 'alert') await alert(answer.msg)
      else error(answer.msg)
      step = nextStep(page, answer, options.refused)
      return undefined
    }
    const { quiet } = options
    if (!(typeof quiet === 'function' ? quiet(answer) : quiet)) {
      success(options.message || answer.msg)
      wait = options.then && options.then !== 'reload' ? timeToRead : secondTap
    }
    step = nextStep(page, answer, options.then)
    return answer
  } finally {
    setTimeout(async () => {
      const goesOn = !step || (await page.inFront())
      page.acting = false
      if (goesOn) step?.()
    }, wait)
  }
}

async function answerOf<T extends object>(
  page: OpenPage,
  endpoint: string,
  data: object,
  { method, waiting = '提交中', lost }: ActOptions<T>,
): Promise<Answer<T> | undefined> {
  const ask = () => send<T>(endpoint, data, method)
  const { answer, isLost } = await (waiting === false ? ask() : showLoading(ask, waiting))
  if (!isLost) return answer
  const found = lost === 'again' ? false : lost && (await showLoading(lost, '正在确认'))
  if (found) return found
  if (lost === 'again') unsure.set(page, endpoint)
  if (found === false) error(lostWords)
  else await tellLost(page)
  return undefined
}

/**
 * Whether the app was closed or loaded anew while the last such action was being sent. The member is told, once the
 * server can't be at work on it any more.
 */
async function wasCutOff(page: OpenPage, endpoint: string): Promise<boolean> {
  const attempt = openAttempt(endpoint)
  if (!attempt) return false
  const rest = attempt.at + timeToFinish - Date.now()
  if (rest > 0) await showLoading(() => new Promise((resolve) => setTimeout(resolve, rest)), '正在确认')
  await tellLost(page, '上一次的操作没有收到结果，')
  forgetAttempt(endpoint)
  return true
}

/** The member looks at how things stand before anything is sent again: nothing may lie over the page then. */
export async function tellLost(page: OpenPage, what = '网络中断，刚才的操作') {
  page.inDoubt = true
  await alert(`${what}可能已经完成。请先核对最新的内容，再决定是否重试。`)
  page.layers.forEach((close) => close())
  if (!page.closed) await page.getdata()
}

function nextStep<T>(page: OpenPage, answer: Answer<T>, then: ActOptions<T>['then']) {
  if (!then) return undefined
  if (typeof then === 'function') return () => then(answer)
  return then === 'reload' ? page.getdata : () => page.goback(then === 'back and refresh')
}
