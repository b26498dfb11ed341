import { isEmpty } from './checks'
import type { ApiAnswer } from './request'

/** What counts as a success: '1' is that status alone; a function tells it where the status doesn't. */
export type Success<T> = '1' | ((answer: T) => boolean)

/**
 * Whether the server said no: by its status 0, or by any but 1 where the endpoint has no other success. An
 * answer without a status refuses nothing.
 */
export function isRefused<T extends ApiAnswer>(answer: T, success?: Success<T>): boolean {
  if (typeof success === 'function') return !success(answer)
  const { status } = answer
  if (status === undefined || status === null || status === '') return false
  return success ? Number(status) !== 1 : Number(status) === 0
}

/** The records that a page can't do without, or whether all is there. An amount of 0 is there. */
export type Needs<T> = (keyof T)[] | ((answer: T) => boolean)

export function isWhole<T>(answer: T, needs: Needs<T> = []): boolean {
  if (typeof needs === 'function') return needs(answer)
  return needs.every((record) => answer[record] === 0 || !isEmpty(answer[record]))
}
