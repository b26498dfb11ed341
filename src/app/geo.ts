const earthDiameter = 12756274

/** Metres between two points; nothing when a coordinate is missing or 0. */
export function metresBetween(
  lat1: unknown,
  lng1: unknown,
  lat2: unknown,
  lng2: unknown,
): number | undefined {
  const degrees = [lat1, lng1, lat2, lng2].map(Number)
  if (degrees.some((value) => !value)) return undefined
  const [a, b, c, d] = degrees.map((value) => (value * Math.PI) / 180)
  const half = Math.sin((a - c) / 2) ** 2 + Math.cos(a) * Math.cos(c) * Math.sin((b - d) / 2) ** 2
  return earthDiameter * Math.asin(Math.sqrt(half))
}

/** Kilometres between two points with two decimals, "" when a coordinate is missing or 0. */
export function getDistance(lat1: unknown, lng1: unknown, lat2: unknown, lng2: unknown): string {
  const metres = metresBetween(lat1, lng1, lat2, lng2)
  return metres === undefined ? '' : (metres / 1000).toFixed(2)
}

const zooms = [
  [100, 16],
  [1000, 15],
  [5000, 13],
  [10000, 11],
  [20000, 10],
  [50000, 9],
  [100000, 8],
  [200000, 7],
  [400000, 6],
  [1000000, 5],
]

/** The zoom at which a map shows a radius of `distance` metres. */
export function getMapZoom(distance: number | string): number {
  const metres = Number(distance)
  return (metres >= 0 && zooms.find(([most]) => metres <= most)?.[1]) || 10
}
