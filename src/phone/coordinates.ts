/**
 * Positions in China are given in gcj02, which lies up to some hundred metres beside what satellites and
 * open maps say. The shift follows a published series over the distance from 105° E, 35° N.
 */
const { PI, abs, cos, sin, sqrt } = Math
const axis = 6378245
const eccentricity = 0.006693421622965943

function inChina(lat: number, lng: number): boolean {
  return lng > 72.004 && lng < 137.8347 && lat > 0.8293 && lat < 55.8271
}

function waves(value: number, ...parts: [amplitude: number, frequency: number][]): number {
  return (
    parts.reduce((sum, [amplitude, frequency]) => sum + amplitude * sin(value * frequency * PI), 0) * (2 / 3)
  )
}

function shift(lat: number, lng: number): [number, number] {
  if (!inChina(lat, lng)) return [0, 0]
  const x = lng - 105
  const y = lat - 35
  const both = waves(x, [20, 6], [20, 2])
  const north =
    -100 +
    2 * x +
    3 * y +
    0.2 * y * y +
    0.1 * x * y +
    0.2 * sqrt(abs(x)) +
    both +
    waves(y, [20, 1], [40, 1 / 3], [160, 1 / 12], [320, 1 / 30])
  const east =
    300 +
    x +
    2 * y +
    0.1 * x * x +
    0.1 * x * y +
    0.1 * sqrt(abs(x)) +
    both +
    waves(x, [20, 1], [40, 1 / 3], [150, 1 / 12], [300, 1 / 30])
  const radians = (lat / 180) * PI
  const curve = 1 - eccentricity * sin(radians) ** 2
  return [
    (north * 180) / (((axis * (1 - eccentricity)) / (curve * sqrt(curve))) * PI),
    (east * 180) / ((axis / sqrt(curve)) * cos(radians) * PI),
  ]
}

export function toGcj(lat: number, lng: number): [lat: number, lng: number] {
  const [north, east] = shift(lat, lng)
  return [lat + north, lng + east]
}

/** Near enough to show a place: a few metres off. */
export function fromGcj(lat: number, lng: number): [lat: number, lng: number] {
  const [north, east] = shift(lat, lng)
  return [lat - north, lng - east]
}
