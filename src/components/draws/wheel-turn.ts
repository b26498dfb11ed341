/** Where a wheel stands, in degrees, once it has turned on from `angle` and its part at `place` is at the top. */
export function angleTo(angle: number, place: number, parts: number): number {
  const wanted = -((place + 0.5) * 360) / parts
  const way = (((wanted - angle) % 360) + 360) % 360
  return angle + 5 * 360 + way
}
