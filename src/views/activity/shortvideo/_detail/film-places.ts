/** The remainder that is never negative. */
export const wrap = (place: number, length: number) => ((place % length) + length) % length

/** The place that each of the three slides has: it keeps it as long as that is in front or beside it. */
export const slotsAround = (place: number) => [0, 1, 2].map((slot) => place - 1 + wrap(slot - place + 1, 3))
