/** Round numbers from 0 up to the first that isn't below `most`. */
export function scaleOf(most: number): number[] {
  const size = 10 ** Math.floor(Math.log10(Math.max(most, 1) / 4))
  const step = [1, 2, 3, 5, 10].map((times) => times * size).find((step) => step * 4 >= most)!
  // Counts have no parts.
  const whole = Math.max(step, 1)
  return [0, 1, 2, 3, 4].map((times) => times * whole)
}
