import { randomUUID } from 'node:crypto'
import { startingFunds, type Fund } from './funds'
import type { Staff } from './staff/staff'

export interface Member {
  id: number
  tel: string
  pwd: string
  /** Guards payments from the member's own money, once set. */
  paypwd?: string
  nickname: string
  headimg: string
  /** `pay` and `earn` change them. */
  readonly funds: Readonly<Record<Fund, number>>
}

export interface Session {
  id: string
  member?: Member
  /** Who works in the back office with it. */
  staff?: Staff
}

const sessions = new Map<string, Session>()
export const members: Member[] = []

export function sessionOf(id: string): Session {
  const known = sessions.get(id)
  if (known) return known
  const session = { id: randomUUID() }
  sessions.set(session.id, session)
  return session
}

/** One of the faces that the demo has, for members and others. */
export const faceOf = (number: number) => `/upload/avatar-${(number % 6) + 1}.svg`

/** The member with this phone number; the demo lets everybody in. */
export function memberWith(tel: string, pwd = ''): Member {
  const known = members.find((member) => member.tel === tel)
  if (known) return known
  const id = members.length + 1
  const member = {
    id,
    tel,
    pwd,
    nickname: `会员${tel.slice(-4)}`,
    headimg: faceOf(id),
    funds: startingFunds(),
  }
  members.push(member)
  return member
}

/** Somebody who has ordered a lot before, so that the staff have something to do from the beginning. */
export const regular = '13800000002'
export const isRegular = ({ tel }: Member) => tel === regular
