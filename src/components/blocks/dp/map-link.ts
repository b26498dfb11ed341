interface Point {
  latitude?: number | string
  longitude?: number | string
}

/** A link that shows the point on the phone's map under its label. */
export function mapLink({ latitude, longitude }: Point, label = ''): string {
  return `location::${label.replaceAll('|', ' ')}|${longitude},${latitude}`
}
