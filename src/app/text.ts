import { globalData } from './global-data'
import type { Rgb } from './launch-data'
import { isSet } from './values'

/**
 * The operator's word for `word` (积分, 余额, 会员 ...), or `word` itself. "color1" and "color2" give the
 * theme colours, "color1rgb" and "color2rgb" their parts joined by commas.
 */
export function t(word: string): string {
  const { initdata } = globalData
  if (word === 'color1' || word === 'color2') return initdata[word] ?? ''
  if (word === 'color1rgb' || word === 'color2rgb') return rgbText(initdata[word])
  return initdata.textset?.[word] || word
}

export function rgbText(rgb?: Rgb): string {
  return rgb ? `${rgb.red},${rgb.green},${rgb.blue}` : ''
}

/** What somebody is called in a sentence: the first of these names that came. */
export function personName(...names: unknown[]): string {
  return String(names.find(isSet) ?? t('会员'))
}

/** Region and street as one line; the names of a region come joined by ",". */
export function addressText({ area = '', address = '' }: { area?: string; address?: string }): string {
  return `${area.replaceAll(',', '')} ${address}`.trim()
}

/**
 * A time that the server sent, such as an order's: in Unix seconds, which the `pattern` shapes, or as a text, which
 * stays as it is. "" when there is none.
 */
export function timeText(time: unknown, pattern?: string): string {
  // So databases keep an empty day.
  if (!isSet(time) || /^0000-00-00/.test(String(time))) return ''
  return Number(time) ? dateFormat(Number(time), pattern) : String(time)
}

/** "2026-01-05" */
export const today = () => dateFormat('', 'Y-m-d')

/**
 * Unix seconds as text; "" and 0 are the current moment, so what the server sent is shown by `timeText`. Each letter of
 * the pattern is filled once.
 */
export function dateFormat(time: number | string, pattern?: string): string {
  const date = Number(time) ? new Date(Number(time) * 1000) : new Date()
  const two = (value: number) => String(value).padStart(2, '0')
  return (pattern && pattern !== 'undefined' ? pattern : 'Y-m-d H:i:s')
    .replace('Y', String(date.getFullYear()))
    .replace('m', two(date.getMonth() + 1))
    .replace('d', two(date.getDate()))
    .replace('H', two(date.getHours()))
    .replace('i', two(date.getMinutes()))
    .replace('s', two(date.getSeconds()))
}
