import { getparams } from '@/app/links'

/**
 * Where a scanned code of a customer leads: to the screen that shows what is to be verified. "" for any other code.
 * Nothing else that a code may hold is passed on.
 */
export function verificationLink(text: string): string {
  const query = getparams(text)
  if (!query.type || !query.co) return ''
  const known = ['type', 'co', 'hxnum'].filter((name) => query[name])
  return `/admin/hexiao/hexiao?${known.map((name) => `${name}=${query[name]}`).join('&')}`
}
