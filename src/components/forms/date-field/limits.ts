/** The day that a limit such as "2026-5-1" names. */
export function dateOf(text = ''): Date | undefined {
  const [, year, month, day] = /^(\d{4})\D(\d{1,2})\D(\d{1,2})/.exec(text) ?? []
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : undefined
}

/** A limit such as "9:30" with every part. */
export function timeOf(text = ''): string | undefined {
  const [, hour, minute] = /^([01]?\d|2[0-3]):([0-5]\d)/.exec(text) ?? []
  return hour ? `${hour.padStart(2, '0')}:${minute}:00` : undefined
}
