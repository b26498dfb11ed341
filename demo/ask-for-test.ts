import type { Ask, Fields } from './ask'
import { memberWith } from './members'
import { staff } from './staff/staff'

/** Somebody's requests: those of the member with this phone number, or of staff who have logged in with theirs. */
export function asking(tel: string, account?: string) {
  const member = memberWith(tel)
  const session = { id: tel, member, staff: staff.find(({ un }) => un === account) }
  return (data: Fields = {}): Ask => ({ data, posted: data, session, root: '' })
}
