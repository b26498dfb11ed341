import type { Ask } from '../ask'
import type { Member } from '../members'
import { ofMember } from '../records'

/** One line of a member's cart. */
export interface CartLine {
  id: number
  proid: number
  /** The specification, see goods/specs.ts. */
  ggid: number
  num: number
  /** The glasses prescription of the line, or 0. */
  glass_record_id: number
}

export const carts = ofMember<CartLine>()

/** What is there already gets more of it. */
export function addToCart(owner: Ask | Member, line: Omit<CartLine, 'id'>) {
  const cart = carts.of(owner)
  const known = cart.rows.find(
    ({ ggid, glass_record_id }) => ggid === line.ggid && glass_record_id === line.glass_record_id,
  )
  if (!known) cart.add(line)
  else if (known.num + line.num === 0) cart.remove(known.id)
  else known.num += line.num
}
