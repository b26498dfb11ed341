/** The server's way to write a moment. */
export function timeText(date = new Date()): string {
  return date.toLocaleString('sv-SE', { timeZone: 'Asia/Shanghai' })
}

/** Such a moment in Unix seconds; 0 where there is none. */
export const secondsOf = (text = '') => (text ? Date.parse(`${text.replace(' ', 'T')}+08:00`) / 1000 : 0)

export function yuan(cents = 0): string {
  return (cents / 100).toFixed(2)
}
