import { randomUUID } from 'node:crypto'
import { startingFunds, type Fund } from './funds'
import type { Staff } from './staff/staff'
import { now } from './texts'

export interface Member {
  id: number
  tel: string
  /** The number that they have come with. What the demo has in store for some of them goes by it. */
  readonly firstTel: string
  pwd: string
  /** Guards payments from the member's own money, once set. */
  paypwd?: string
  nickname: string
  headimg: string
  /** When they have come, in Unix seconds. */
  joined: number
  /** Nobody plays them: they fill a team, and what they have bought doesn't wait for the staff. */
  isExtra?: boolean
  /** Who has brought them: they are in the team of that member. */
  inviter?: Member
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
let lastId = 0

export function sessionOf(id: string): Session {
  const known = sessions.get(id)
  if (known) return known
  const session = { id: randomUUID() }
  sessions.set(session.id, session)
  return session
}

/** One of the faces that the demo has, for members and others. */
export const faceOf = (number: number) => `/upload/avatar-${(number % 6) + 1}.svg`

/** The code with which a member invites others. */
export const invitationOf = ({ id }: Member) => `XM${String(id).padStart(5, '0')}`

/** The member with this phone number; the demo lets everybody in. */
export function memberWith(tel: string, pwd = ''): Member {
  const known = members.find((member) => member.tel === tel)
  if (known) return known
  const id = ++lastId
  const member = {
    id,
    tel,
    firstTel: tel,
    pwd,
    nickname: `会员${tel.slice(-4)}`,
    headimg: faceOf(id),
    joined: now(),
    funds: startingFunds(),
  }
  members.push(member)
  return member
}

/** Nobody is logged in as them any more, on any phone. */
export function removeMember(member: Member) {
  members.splice(members.indexOf(member), 1)
  for (const session of sessions.values())
    if (session.member === member) session.member = session.staff = undefined
}

/** Somebody who has ordered a lot before, so that the staff have something to do from the beginning. */
export const regular = '13800000002'
export const isRegular = ({ firstTel }: Member) => firstTel === regular

/** Who earns by recommending. */
export const isDistributor = ({ firstTel }: Member) => firstTel === '13800000008'
