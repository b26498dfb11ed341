import { watch } from 'vue'
import { standsAsSeen, staysSame } from './as-seen'
import { alert, confirm, error, showLoading, success } from './dialogs'
import { holdTaps } from './hold-taps'
import { letTryAgain, lookFirst, noteAttempt, pause, tellLost, wasCutOff } from './in-doubt'
import { forgetAttempt, timeToFinish } from './open-attempt'
import type { OpenPage } from './open-page'
import { findOutcome, lookAgain, type Found, type Trace } from './outcome'
import { topPage } from './page-stack'
import { isRefused, type Success } from './refusal'
import { lateActions, send, type Answer, type Outcome } from './request'
import { keepActor } from './session'

export interface ActOptions<T = object> {
  /** How the server wants to be asked, unless by POST. */
  method?: 'GET'
  /** Asked first; without it the action starts at once. A step may ask more than one thing, or look something up. */
  confirm?: string | (() => Promise<boolean>)
  /**
   * The page loads anew before anything is sent: for what others may have done meanwhile, such as a refund. When that
   * changes what the member saw, they look at it first: all that the page says or, read by a function, what the action
   * stands on. What is sent may be a function, which is called then.
   */
  anew?: boolean | (() => unknown)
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
  /** What follows a refusal, once it has been told: the page loads anew, unless said otherwise. */
  refused?: ActOptions<T>['then'] | 'stay'
  /** The success needs no toast and `then` follows at once. Some answers may need one. */
  quiet?: boolean | ((answer: Answer<T>) => boolean)
  /**
   * No answer came, and the server may have done it or not. Unless said, the member is told so once no server can be at
   * work on it any more, and can't try again before the page has loaded anew. 'again': doing it twice does no harm, so
   * that it is sent once more. A step looks whether it has been done; where not, it may be sent again. What counts each
   * time it is sent has a trace: see `since` and `addedTo`.
   */
  lost?: 'again' | (() => Promise<Found<T>>) | Trace<T>
  /** The page that tells what became of it, where this one doesn't. */
  records?: string
  /** What else tells, where no page does: a printer. */
  proof?: string
}

const timeToRead = 1000
/** A hurried second tap; whoever stays on the page needn't wait longer. */
const secondTap = 400
/** What the page has sent that may be sent again, while nobody knows whether it was done. */
const unsure = new WeakMap<OpenPage, string>()

/** What a page is doing. */
const underWay = new WeakMap<OpenPage, string>()

/** A second tap on the same does nothing. What else is tapped waits, unless the page has led elsewhere by then. */
async function itsTurn(page: OpenPage, what: string): Promise<boolean> {
  while (page.acting) {
    if (underWay.get(page) === what) return false
    await new Promise((end) => watch(() => page.acting, end, { once: true }))
    if (topPage() !== page) return false
  }
  page.acting = true
  underWay.set(page, what)
  return true
}

/**
 * Confirm, send, tell, go on: one after the other, each from its tap until its next step has run. Where another page
 * has opened over this one meanwhile, that is once it is in front again. Answers the answer of a success.
 */
export async function act<T extends object>(
  page: OpenPage,
  endpoint: string,
  data: object | (() => object),
  options: ActOptions<T> = {},
): Promise<Answer<T> | undefined> {
  if (!(await itsTurn(page, endpoint + JSON.stringify(data)))) return undefined
  const isSameActor = keepActor(page)
  let wait = 0
  let step: (() => void) | undefined
  try {
    if (page.inDoubt) return void (await lookFirst(page))
    if (await wasCutOff(page, endpoint, options.proof)) return undefined
    // A load may bring what the action stands on.
    const waits = options.lost !== 'again' && page.loading
    if (waits && !(await showLoading(page.settled))) return undefined
    const asked = options.confirm
    if (asked && !(await (typeof asked === 'function' ? asked() : confirm(asked)))) return undefined
    const { anew } = options
    if (anew && !(await standsAsSeen(page, true, anew === true ? undefined : anew))) return undefined
    const sent = typeof data === 'function' ? data() : data
    const answer = await answerOf(page, endpoint, sent, options, isSameActor)
    forgetAttempt(endpoint)
    if (!answer) return undefined
    const isRepeated = unsure.get(page) === endpoint
    unsure.delete(page)
    if (isRefused(answer, options.success)) {
      // Perhaps since the first time was done, whose answer got lost: the page tells, unless its load tells why not.
      const isSame = !isRepeated || (await staysSame(page, true))
      if (isSame === false) error('内容已更新')
      else if (isSame && options.refusal === 'alert') await alert(answer.msg)
      else if (isSame) error(answer.msg)
      const { refused = isRepeated ? 'stay' : 'reload' } = options
      if (refused !== 'stay') step = nextStep(page, answer, refused)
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
  { method, waiting = '提交中', success: isDone, lost, records, proof }: ActOptions<T>,
  isSameActor: () => boolean,
): Promise<Answer<T> | undefined> {
  const trace = typeof lost === 'object' ? lost : undefined
  async function ask(): Promise<Outcome<T>> {
    await trace?.begin()
    if (!isSameActor()) return { isLost: false }
    if (lost !== 'again') noteAttempt(page, endpoint, records)
    return send<T>(endpoint, data, method, typeof isDone === 'function' ? isDone : undefined)
  }
  const inSight = <R>(step: () => Promise<R>, words = '正在确认') =>
    waiting === false ? step() : showLoading(step, words)
  const begun = Date.now()
  const { answer, isLost, neverLeft } = await inSight(ask, waiting || undefined)
  if (!isLost) return answer
  if (neverLeft) return void letTryAgain(page)

  if (lost === 'again') {
    unsure.set(page, endpoint)
    // After a long wait nobody wants another.
    const isQuick = Date.now() - begun < timeToFinish
    const second = isQuick && (await inSight(() => pause(lookAgain).then(ask)))
    if (second && !second.isLost) return second.answer
    return void letTryAgain(page, '网络不给力，请看看是否已完成')
  }
  // The server may be at work on it from now on.
  noteAttempt(page, endpoint, records)
  const find = typeof lost === 'function' ? lost : trace && (() => trace.find(data))
  const found = find && (await inSight(() => findOutcome(find)))
  if (found) {
    if (waiting !== false && topPage() !== page) {
      // Who has gone on hears of it there, before a hurried finger does it once more.
      lateActions.value++
      holdTaps(document.body)
      success(found.msg)
    }
    return found as Answer<T>
  }
  if (found !== false || trace) return void (await tellLost(page, endpoint, undefined, records, proof))
  unsure.set(page, endpoint)
  return void letTryAgain(page)
}

function nextStep<T>(page: OpenPage, answer: Answer<T>, then: ActOptions<T>['then']) {
  if (!then) return undefined
  if (typeof then === 'function') return () => then(answer)
  return then === 'reload' ? page.getdata : () => page.goback(then === 'back and refresh')
}
