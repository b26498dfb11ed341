import type { Ask } from '../ask'
import type { Member } from '../members'
import { ofMember } from '../records'

/** What members keep for later: "shop" goods, and those of other lines under their own word. */
const favourites = ofMember<{ id: number; type: string; proid: number }>()

const find = (owner: Ask | Member, type: string, proid: number) =>
  favourites.of(owner).rows.find((one) => one.type === type && one.proid === proid)

export function isFavourite(member: Member, type: string, proid: number): boolean {
  return !!find(member, type, proid)
}

/** True when it is a favourite now. */
export function toggleFavourite(ask: Ask, type: string, proid: number): boolean {
  const known = find(ask, type, proid)
  if (known) favourites.of(ask).remove(known.id)
  else favourites.of(ask).add({ type, proid })
  return !known
}
