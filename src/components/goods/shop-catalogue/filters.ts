import { same } from '@/app'

export type Id = number | string

/** What a product list is narrowed down to; "" is no choice. */
export interface Filters {
  cid: Id
  /** A category of the merchant's own. */
  cid2: Id
  /** One product group, or several where the shop allows it. */
  gid: Id | Id[]
  proparams: Record<string, string>
}

/** A tap on a group: it takes the place of the other one, or joins and leaves the others. */
export function withGroup(chosen: Filters['gid'], id: Id, many: boolean): Filters['gid'] {
  if (!many) return id
  const others = [chosen].flat().filter((other) => other !== '' && !same(other, id))
  const wasThere = [chosen].flat().some((other) => same(other, id))
  if (id === '') return []
  return wasThere ? others : [...others, id]
}

export function withParam(chosen: Filters['proparams'], key: string, value: string): Filters['proparams'] {
  return Object.fromEntries(Object.entries({ ...chosen, [key]: value }).filter(([, kept]) => kept))
}
