/** One line of a member's cart. */
export interface CartLine {
  id: number
  mid: number
  proid: number
  /** The specification, see specs.ts. */
  ggid: number
  num: number
  /** The glasses prescription of the line, or 0. */
  glass_record_id: number
}

let lines: CartLine[] = []
let newest = 0

/** The newest line first. */
export function cartOf(mid: number): CartLine[] {
  return lines.filter((line) => line.mid === mid)
}

/** What is there already gets more of it. */
export function addToCart(line: Omit<CartLine, 'id'>): CartLine {
  const known = cartOf(line.mid).find(
    ({ ggid, glass_record_id }) => ggid === line.ggid && glass_record_id === line.glass_record_id,
  )
  if (known) known.num += line.num
  else lines.unshift({ ...line, id: ++newest })
  if (known?.num === 0) removeFromCart([known.id])
  return known ?? lines[0]
}

export function removeFromCart(ids: number[]) {
  lines = lines.filter(({ id }) => !ids.includes(id))
}
