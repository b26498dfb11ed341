import type { Ask } from '../ask'
import type { Member } from '../members'
import { ofMember } from '../records'

/** What members keep for later: "shop" goods, and those of other lines under their own word. */
interface Kept {
  id: number
  type: string
  proid: number
}

const favourites = ofMember<Kept>(() => [40, 17, 9, 1].map((proid) => ({ type: 'shop', proid })))

export const favouritesOf = (ask: Ask) => favourites.of(ask).rows

/** What the member has looked at, the newest first and each once. */
const visits = ofMember<Kept>()

export const visitsOf = (owner: Ask | Member) => visits.of(owner).rows

export function noteVisit(member: Member, type: string, proid: number) {
  const own = visits.of(member)
  const before = own.rows.find((visit) => visit.type === type && visit.proid === proid)
  if (before) own.remove(before.id)
  own.add({ type, proid })
}

const find = (owner: Ask | Member, type: string, proid: number) =>
  favourites.of(owner).rows.find((one) => one.type === type && one.proid === proid)

/** Never of a guest. */
export const isFavourite = (member: Member | undefined, type: string, proid: number) =>
  !!member && !!find(member, type, proid)

/** What a tap on the favourite mark does, and what is said to it. */
export function toggleFavourite(ask: Ask, type: string, proid: number) {
  const known = find(ask, type, proid)
  if (known) favourites.of(ask).remove(known.id)
  else favourites.of(ask).add({ type, proid })
  return { status: 1, msg: known ? '已取消收藏' : '收藏成功' }
}

/** The endpoint of that mark, for a line whose `find` refuses what isn't there. */
export const favouriteMark = (type: string, find: (id: unknown) => { id: number }) => (ask: Ask) =>
  toggleFavourite(ask, type, find(ask.data.proid).id)
