/** White where dark letters couldn't be read on this ground, a colour such as "#123456"; nothing on a light one. */
export function lettersOn(ground = ''): string | undefined {
  const [, digits] = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(ground.trim()) ?? []
  if (!digits) return undefined
  const parts = digits.match(digits.length > 3 ? /../g : /./g)!
  const [red, green, blue] = parts.map((part) => parseInt(part.padEnd(2, part), 16))
  return red * 0.3 + green * 0.59 + blue * 0.11 < 140 ? '#fff' : undefined
}
