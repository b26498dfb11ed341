export interface Place {
  column: number
  top: number
}

/**
 * Each card goes into the column that is shortest when its turn comes, the leftmost of equals. A card that has
 * its column keeps it, so that one which grows pushes only what is below it.
 */
export function placeCards(heights: number[], cols: number, offset: number, placed: Place[] = []) {
  const tops = Array<number>(cols).fill(0)
  const places = heights.map((height, index) => {
    const column = placed[index]?.column ?? tops.indexOf(Math.min(...tops))
    const top = tops[column]
    tops[column] += height + offset
    return { column, top }
  })
  return { places, height: Math.max(0, Math.max(...tops) - offset) }
}
