import type { Ask } from '../ask'

interface Point {
  latitude: number
  longitude: number
}

/** The rows nearest to the member first, each with its distance; as they are while the place is unknown. */
export function nearestFirst<Row extends Point>(rows: Row[], { data }: Ask): (Row & { distance: string })[] {
  const here = { latitude: Number(data.latitude), longitude: Number(data.longitude) }
  if (!here.latitude) return rows.map((row) => ({ ...row, distance: '' }))
  return rows
    .map((row) => ({ row, km: kilometres(row, here) }))
    .sort((a, b) => a.km - b.km)
    .map(({ row, km }) => ({ ...row, distance: `${km.toFixed(1)}km` }))
}

/** Good enough within a city. */
export function kilometres(a: Point, b: Point): number {
  const aside = (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180)
  return Math.hypot(a.latitude - b.latitude, aside) * 111
}
