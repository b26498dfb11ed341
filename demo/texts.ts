/** The server's way to write a moment. */
export function timeText(date = new Date()): string {
  return date.toLocaleString('sv-SE', { timeZone: 'Asia/Shanghai' })
}

export function yuan(cents = 0): string {
  return (cents / 100).toFixed(2)
}
