/** What has been typed, as whole points or as money with two decimals at most. */
export function sumTyped(text: string, isPoints: boolean): string {
  const [whole, ...decimals] = text.replace(/[^\d.]/g, '').split('.')
  if (isPoints || !decimals.length) return whole
  return `${whole}.${decimals.join('').slice(0, 2)}`
}
