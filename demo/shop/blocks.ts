import type { Fields } from '../ask'

let made = 0

/** A block as the designer keeps it: its settings are texts. */
export function block(temp: string, params: Fields = {}, data: unknown = '', content = ''): Fields {
  const settings = Object.fromEntries(
    Object.entries(params).map(([key, value]) => [key, typeof value === 'number' ? String(value) : value]),
  )
  const everybody = { quanxian: { all: true }, platform: { all: true } }
  return { id: `M${++made}`, temp, params: { ...settings, ...everybody }, data, other: '', content }
}
