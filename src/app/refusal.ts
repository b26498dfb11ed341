import type { ApiAnswer } from './request'

/**
 * Whether the server said no: by its status 0, or by any but 1 where the endpoint has no other success. An
 * answer without a status refuses nothing.
 */
export function isRefused({ status }: ApiAnswer, success?: '1'): boolean {
  if (status === undefined || status === null || status === '') return false
  return success ? Number(status) !== 1 : Number(status) === 0
}
