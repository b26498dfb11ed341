import { ref } from 'vue'
import { isOnline } from '@/phone/app-events'
import { exchange } from '@/phone/http'
import type { Answers } from '@/records/answers'
import type { Loose } from '@/records/loose'
import { parseJSON } from './checks'
import { error } from './dialogs'
import type { InitData } from './launch-data'
import { breakable } from './load-requests'
import { requestAddress } from './request-address'
import { keepMember, memberChanges, setinitdata } from './session'
import { currentSender, isAwaited, type Sender } from './sender'
import { same } from './values'

/** What every endpoint answers; its own fields stand beside these. */
export interface ApiAnswer {
  status?: number | string
  msg?: string
  url?: string
  data?: unknown
  /** What has to be paid now, for the cashier. */
  payorderid?: Loose
  authlogin?: number | string
  mid?: number | string
  session_id?: string
  socket_token?: string
  _initdata?: InitData
}

export type Answer<T = object> = ApiAnswer & T

/**
 * Answers the endpoint's answer, or nothing when there is none for the caller: the request was lost, the
 * server sent the client elsewhere, or the page that asked has closed or loads anew. It always settles.
 */
export const get: Asking = (endpoint: string, data = {}) => ask('GET', endpoint, data)

export const post: Asking = (endpoint: string, data = {}) => ask('POST', endpoint, data)

/** What an endpoint answers stands in `Answers`, or is said where it is asked. */
interface Asking<More extends unknown[] = []> {
  <E extends keyof Answers>(
    endpoint: E,
    data?: object,
    ...more: More
  ): Promise<Answer<Answers[E]> | undefined>
  <T = object>(endpoint: string, data?: object, ...more: More): Promise<Answer<T> | undefined>
}

/** For what is told or asked again and again while somebody looks. Nobody waits for it, and a loss is silent. */
export const report: Asking<[method?: 'GET' | 'POST']> = async (
  endpoint: string,
  data = {},
  method: 'GET' | 'POST' = 'GET',
) => (await request(method, endpoint, data, currentSender())).answer

/** What became of an action. */
export interface Outcome<T> {
  answer?: Answer<T>
  /** No answer came: the server may have done it or not. */
  isLost: boolean
  /** The phone had no network before and after: it hasn't heard of it. */
  neverLeft?: boolean
}

/**
 * What an answer's status does to the app, unless it is for who asked. True once the member has logged in for it: the
 * question is asked again.
 */
type Steer = (answer: ApiAnswer, sender: Sender, outdated: boolean) => Promise<boolean> | undefined
let steer: Steer = () => undefined
export const steerBy = (step: Steer) => (steer = step)

let actions = 0
/** How many actions the server has heard of so far: what was loaded before the last one may be outdated. */
export const countActions = () => actions
/** Those among them whose page had closed by then: the one that is seen now doesn't know of them. */
export const lateActions = ref(0)

/** For what must not happen twice: it hears the answer also once its page has closed, and of a lost one too. */
export async function send<T = object>(
  endpoint: string,
  data: object = {},
  method: 'GET' | 'POST' = 'POST',
  /** Recognises an answer by its own fields, where it may come without a status. */
  isKnown: (answer: Answer<T>) => boolean = () => false,
): Promise<Outcome<T>> {
  const sender = { page: currentSender().page, outlives: true }
  const couldLeave = isOnline()
  const found = await request<T>(method, endpoint, data, sender)
  const isOthers = found.answer && !hasStatus(found.answer) && !isKnown(found.answer)
  const outcome = isOthers ? { isLost: true } : found
  if (outcome.isLost && !couldLeave && !isOnline()) return { isLost: true, neverLeft: true }
  actions++
  if (sender.page?.closed) lateActions.value++
  return outcome
}

export const lostWords = '网络不给力，请稍后再试'

async function ask<T>(method: 'GET' | 'POST', endpoint: string, data: object) {
  const sender = currentSender()
  const { answer, isLost } = await request<T>(method, endpoint, data, sender)
  if (isLost && isAwaited(sender) && !sender.page?.renewing) error(lostWords)
  return answer
}

async function request<T>(
  method: 'GET' | 'POST',
  endpoint: string,
  data: object,
  sender: Sender,
): Promise<Outcome<T>> {
  const changes = memberChanges()
  const isSameMember = keepMember()
  const answer = await breakable(sender, (end) => recordOf(method, endpoint, data, end))
  if (!answer) return { isLost: true }
  // A slow answer to a guest must not undo the login that has happened since.
  const outdated = changes !== memberChanges()
  // Who has to log in is nobody yet.
  setinitdata(same(answer.status, -1) ? { mid: 0, ...answer } : answer, outdated)
  if (!isAwaited(sender)) return { isLost: false }
  const steered = steer(answer, sender, outdated)
  if (!steered) return { answer: answer as Answer<T>, isLost: false }
  // What one member wanted isn't done for another.
  const isAskedAgain = (await steered) && isSameMember()
  return isAskedAgain ? request(method, endpoint, data, sender) : { isLost: false }
}

/** The answer's record; nothing when none came, or one that isn't the platform's. */
async function recordOf(
  method: 'GET' | 'POST',
  endpoint: string,
  data: object,
  end?: AbortSignal,
): Promise<ApiAnswer | undefined> {
  const body = method === 'GET' ? undefined : JSON.stringify(data)
  try {
    const address = requestAddress(endpoint, body ? {} : data)
    const answer = parseJSON(await exchange(method, address, body, undefined, end))
    return isPlatforms(answer) ? answer : undefined
  } catch {
    return undefined
  }
}

/**
 * Servers in between tell their faults in records of their own: { code: 502, message: "Bad Gateway" }, or with a status
 * in words or of HTTP, which none of the platform's own comes near.
 */
function isPlatforms(answer: unknown): answer is ApiAnswer {
  if (!answer || typeof answer !== 'object' || Array.isArray(answer) || !Object.keys(answer).length)
    return false
  if (!('status' in answer)) return !['code', 'error', 'errcode', 'message'].some((key) => key in answer)
  const { status } = answer
  return typeof status === 'string' && /^[a-z]/i.test(status) ? false : !(Number(status) >= 400)
}

/** What became of an action is told by a number: an answer without one comes from a server in between. */
const hasStatus = ({ status }: ApiAnswer) => /^-?\d+$/.test(String(status))
