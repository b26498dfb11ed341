import type { Answers } from '@/records/answers'
import type { Member, Session } from './members'

// The fields of a request and of an answer are each endpoint's own.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Fields = Record<string, any>

/** A record with all that the pages can't do without, and whatever the demo needs besides. */
export type Own<T> = Fields & {
  [Key in keyof T as object extends Pick<T, Key> ? never : Key]: Fields[string]
}

/** One request to an endpoint. */
export interface Ask {
  /** What the client sent, in query or body. */
  data: Fields
  /** What was posted, without what comes with every request. */
  posted: Fields
  session: Session
  /** The platform's own address. Pictures do without: "/upload/mug.svg" is sent with its full address. */
  root: string
}

/** `status` 1 is a success, 0 a refusal; others are each endpoint's own. */
export type Answer = Fields & { status: number }

/** What the pages expect of an endpoint: `orderlist(ask): AnswerOf<'ApiOrder/orderlist'>`. */
export type AnswerOf<E extends keyof Answers> = Answers[E] & { status: number; msg?: string }

type Answering = (ask: Ask) => Answer | Promise<Answer>

/** Where GET loads and POST saves under one name, there is a function for each. */
export type Endpoint = Answering | { get: Answering; post: Answering }

/** Thrown by an endpoint, it is the answer. */
export class Stop extends Error {
  constructor(readonly answer: Answer) {
    super()
  }
}

export function refuse(msg: string): never {
  throw new Stop({ status: 0, msg })
}

/** The row with this id; refuses one that isn't there. */
export function oneOf<T extends { id?: unknown }>(rows: T[], id: unknown, missing = '记录不存在'): T {
  return rows.find((row) => row.id === Number(id)) ?? refuse(missing)
}

/** The member who asks; a guest is sent to the login page. */
export function memberOf({ session }: Ask): Member {
  if (!session.member) throw new Stop({ status: -1, msg: '请先登录' })
  return session.member
}

/** Whether a list asks for what has this state and holds these words: its tab is sent as `st`. */
export function isAsked({ data }: Ask, state: unknown, words?: string): boolean {
  const { st = 'all', keyword = '' } = data
  const isUnder = state === undefined || st === 'all' || String(st) === String(state)
  return isUnder && (words === undefined || words.includes(keyword))
}

/** The rows as a list wants them sorted: by one of these fields, from the most down unless `order` is "asc". */
export function sortedAs<T extends Fields>(rows: T[], { data }: Ask, fields: string[]): T[] {
  const { field, order } = data
  if (!fields.includes(field)) return rows
  return rows.toSorted((a, b) => (order === 'asc' ? 1 : -1) * (Number(a[field]) - Number(b[field])))
}

const rowsOfAPage = 10

/** The rows of the asked page. */
export function pageOf<T>(rows: T[], { data }: Ask, count = rowsOfAPage): T[] {
  const start = (Math.max(Number(data.pagenum) || 1, 1) - 1) * count
  return rows.slice(start, start + count)
}
