/** A plate while it is typed: a character or nothing for each place, and the place to fill next. */
interface Plate {
  places: string[]
  current: number
}

/** Seven characters; vehicles of new energy have an eighth. */
const count = 8
export const energyPlace = count - 1

export const provinceRows = ['京津沪渝冀晋辽吉黑苏', '浙皖闽赣鲁豫鄂湘粤桂', '琼川贵云藏陕甘青宁新', '使']
export const letterRows = ['1234567890', 'QWERTYUP港澳', 'ASDFGHJKL学', 'ZXCVBNM警挂领']

export function plateOf(text: string): Plate {
  const places = Array.from({ length: count }, (_, place) => text[place] ?? '')
  const gap = places.indexOf('')
  return { places, current: gap < 0 ? energyPlace : gap }
}

/**
 * The second character is a letter, but a digit on an embassy's plate, and the seventh alone may tell what the
 * vehicle is for.
 */
export function fits(key: string, { places, current }: Plate): boolean {
  if (current === 0) return provinceRows.some((row) => row.includes(key))
  if (/[A-Z]/.test(key)) return true
  return /\d/.test(key) ? current > 1 || places[0] === '使' : current === energyPlace - 1
}

export function type(plate: Plate, key: string): Plate {
  const { places, current } = plate
  if (!fits(key, plate)) return plate
  return { places: put(places, current, key), current: Math.min(current + 1, energyPlace) }
}

function put(places: string[], place: number, key: string): string[] {
  return places.map((old, index) => (index === place ? key : old))
}

/** Clears the current place, or the one before when there is nothing in it. */
export function erase({ places, current }: Plate): Plate {
  const place = places[current] ? current : Math.max(current - 1, 0)
  return { places: put(places, place, ''), current: place }
}

export function isComplete({ places }: Plate): boolean {
  return places.slice(0, energyPlace).every(Boolean)
}
