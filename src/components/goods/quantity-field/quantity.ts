/** A number that a quantity may not pass, and what the member is told when it stops them. */
export interface Bound {
  num: number
  told?: string
}

export interface Limits {
  /** Minus ends here, and a lower number is raised to it when its field is left. */
  least: Bound
  stock?: number
  /** The most of one order. */
  most?: Required<Bound>
  /** A typed number above `most` is left to the checkout. */
  mayExceed?: boolean
  /** A typed number below 1 becomes 1; elsewhere the quantity stays as it was. */
  falls?: boolean
  /** One row of many: it may stay at 0, and falls back to it. */
  optional?: boolean
}

export const soldOut = '库存不足'

export function plus(num: number, { stock = Infinity, most }: Limits): Bound {
  if (num + 1 > stock) return { num, told: soldOut }
  if (most && num + 1 > most.num) return { num, told: most.told }
  return { num: num + 1 }
}

export function minus(num: number, { least, optional }: Limits): Bound {
  if (optional && (num <= 1 || num < least.num)) return { num: 0 }
  if (num > least.num) return { num: num - 1 }
  return { num, told: least.num > 1 ? least.told : undefined }
}

const floorOf = ({ optional }: Limits) => (optional ? 0 : 1)

/** What counts while a number is being typed. Too much is told and doesn't count: it may be a slip. */
export function typed(text: string, num: number, limits: Limits): Bound {
  const floor = floorOf(limits)
  const wanted = parseInt(text)
  if (!(wanted >= floor)) return { num: limits.optional || limits.falls ? floor : num }
  const told = heldBy(wanted, limits)?.told
  return told ? { num, told } : { num: wanted }
}

/** The number that counts once the field is left. */
export function settled(num: number, limits: Limits): Bound {
  const { least, optional } = limits
  const held = heldBy(num, limits) ?? { num }
  if (held.num >= least.num || (optional && held.num === 0)) return held
  return { num: optional ? 0 : least.num, told: least.told }
}

function heldBy(num: number, limits: Limits): Bound | undefined {
  const { stock = Infinity, most, mayExceed } = limits
  if (most && !mayExceed && Math.min(num, stock) > most.num) return most
  return num > stock ? { num: Math.max(stock, floorOf(limits)), told: soldOut } : undefined
}
