import { timeToFinish } from './open-attempt'
import { isRefused } from './refusal'
import { report, type Answer } from './request'
import { same, toList, toNumber } from './values'

/**
 * What a look has found: the answer that got lost, as far as the server still tells it; false where nothing has been
 * done so far; nothing when that can't be had now.
 */
export type Found<T = object> = Partial<Answer<T>> | false | undefined

/**
 * Recognises an action that counts each time it is sent, by comparing how things stand with how they stood right
 * before it. So what isn't there yet is never told as not done: it may still come.
 */
export interface Trace<T = object> {
  begin(): Promise<void>
  /** `sent` is what the action has sent. */
  find(sent: object): Promise<Found<T>>
}

/**
 * `look` tells how things stand, or nothing when that can't be had; `find` what of it is the action's own doing. Where
 * the page has just loaded anew it has `known` how they stood.
 */
export function since<S, T = object>(
  look: () => Promise<S | undefined>,
  find: (now: S, before: S, sent: object) => Partial<Answer<T>> | false | undefined,
  known: () => S | undefined | Promise<S | undefined> = look,
): Trace<T> {
  let before: S | undefined
  return {
    async begin() {
      before = await known()
    },
    async find(sent) {
      const now = before === undefined ? undefined : await look()
      return now === undefined ? undefined : find(now, before!, sent)
    },
  }
}

interface Row {
  id: number | string
}

/** The id of the newest, 0 where there are none. */
export function newestOf(rows: Row[]): number {
  return Math.max(0, ...rows.map(({ id }) => toNumber(id)))
}

/**
 * The record that an action adds to a list; `keys` ask the endpoint for the newest ones. Somebody else may add another
 * at the same time, so that it is compared with what was sent: by the fields that both have, or by those that `own`
 * names.
 */
export function addedTo<T extends Row>(
  endpoint: string,
  keys: object,
  own?: string[] | ((row: T, sent: object) => boolean),
  method: 'GET' | 'POST' = 'POST',
): Trace<T> {
  async function rows() {
    const answer = await report<{ datalist?: T[]; data?: T[] }>(endpoint, keys, method)
    return answer && !isRefused(answer) ? toList(answer.datalist ?? answer.data) : undefined
  }
  return since<T[], T>(rows, (now, before, sent) => {
    const newest = newestOf(before)
    const isOwn = (row: T) => (typeof own === 'function' ? own(row, sent) : agrees(row, sent, own))
    const added = now.find((row) => toNumber(row.id) > newest && isOwn(row))
    // As the answer of a success: a record's own status says something else.
    return added ? ({ ...added, status: 1 } as Partial<Answer<T>>) : false
  })
}

/** Some forms are sent as `info`. A record without any of the fields proves nothing. */
export function agrees(row: object, sent: { info?: object }, names?: string[]): boolean {
  const [stored, wanted] = [row, { ...sent, ...sent.info }] as Record<string, unknown>[]
  const shared = (names ?? Object.keys(wanted)).filter(
    (name) => !['id', 'status'].includes(name) && isPlain(wanted[name]) && isPlain(stored[name]),
  )
  return shared.length > 0 && shared.every((name) => same(stored[name], wanted[name]))
}

const isPlain = (value: unknown) => value !== '' && ['string', 'number'].includes(typeof value)

export const lookAgain = 1500

/**
 * What became of a request whose answer got lost: looks again, from the loss on, as long as the server may still be at
 * work on it.
 */
export async function findOutcome<T>(
  look: () => Promise<T | false | undefined>,
  lost = Date.now(),
): Promise<T | false | undefined> {
  for (;;) {
    const found = await look()
    if (found || Date.now() - lost > timeToFinish) return found
    await new Promise((resolve) => setTimeout(resolve, lookAgain))
  }
}
