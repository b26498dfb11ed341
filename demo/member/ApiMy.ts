import { memberOf, type Ask } from '../ask'

/** For links that pass the member on. */
export function getmemberinfo(ask: Ask) {
  const { id, tel } = memberOf(ask)
  return { status: 1, data: { id, tel } }
}
