/*
 * Ends a login by clearing both member and staff, while the session keeps its id.
 */
import type { Ask } from '../ask'

export function logout({ session }: Ask) {
  session.member = session.staff = undefined
  return { status: 1, msg: '已退出', mid: 0, session_id: session.id }
}
