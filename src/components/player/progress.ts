/** "02:05"; minutes aren't capped. */
export function mmss(seconds: number): string {
  const whole = Math.max(0, Math.floor(seconds) || 0)
  return [Math.floor(whole / 60), whole % 60].map((part) => String(part).padStart(2, '0')).join(':')
}

/** How much of a film has been watched, in whole percent. Its last second counts as seen. */
export function watchPercent(position: number, length: number): number {
  if (!(length > 0)) return 0
  if (length <= 1) return 100
  return Math.min(100, Math.floor((position / (length - 1)) * 100 + 1e-9))
}
