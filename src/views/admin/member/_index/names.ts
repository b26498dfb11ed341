import { personName } from '@/app'
import type { KnownMember } from '@/records/known-member'

/** Both names of a member, as far as they are known: the staff may go by either. */
export const bothNames = ({ realname, nickname }: KnownMember) =>
  realname && nickname && realname !== nickname
    ? `${realname}（${nickname}）`
    : personName(realname, nickname)
