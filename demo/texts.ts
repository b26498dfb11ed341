/** The server's way to write a moment. */
export function timeText(date = new Date()): string {
  return date.toLocaleString('sv-SE', { timeZone: 'Asia/Shanghai' })
}

export const inDays = (days: number) => new Date(Date.now() + days * 86_400_000)

/** So many days from today: "2026-05-01". */
export const dayText = (days = 0) => timeText(inDays(days)).slice(0, 10)

/** Unix seconds. */
export const now = () => Math.floor(Date.now() / 1000)

/** Such a moment in Unix seconds; 0 where there is none. */
export const secondsOf = (text = '') => (text ? Date.parse(`${text.replace(' ', 'T')}+08:00`) / 1000 : 0)

export function fromCents(cents = 0): string {
  return (cents / 100).toFixed(2)
}

/** The name of an uploaded picture, from the address under which clients know it. */
export const fileOf = (address: unknown) => String(address ?? '').replace(/^.*\/upload\//, '')
