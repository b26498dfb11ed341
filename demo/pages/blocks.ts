import type { PageBlock } from '@/records/page-block'
import type { Fields } from '../ask'

const everybody = { quanxian: { all: true }, platform: { all: true } }

/** A block as the designer sends it: its settings are texts. */
export function block(
  temp: string,
  params: Fields = {},
  data: unknown = '',
  content = '',
): Omit<PageBlock, 'id'> {
  const settings = Object.entries(params).map(([key, value]) => [
    key,
    typeof value === 'number' ? String(value) : value,
  ])
  return { temp, params: { ...Object.fromEntries(settings), ...everybody }, data, content }
}

/** The blocks of one page; each keeps its id from answer to answer. */
export function pageOfBlocks(...blocks: Omit<PageBlock, 'id'>[]): PageBlock[] {
  return blocks.map((found, place) => ({ id: `M${place + 1}`, ...found }))
}

/** A paragraph of a description; `more` changes its look. */
export const paragraph = (content: string, more: Fields = {}) =>
  block('text', { padding_x: 12, padding_y: 8, lineheight: 24, fontsize: 14, content, ...more })

/** A description of paragraphs alone. */
export const textPage = (...lines: string[]) => pageOfBlocks(...lines.map((line) => paragraph(line)))

/**
 * Ways on, as menus show them: each with its icon, its name and its link. Icons lie in demo/pictures; with a `hue` they
 * are signs, which `drawings/signs.ts` draws in that colour.
 */
export function menuItems(ways: string[][], hue?: number): Fields[] {
  const folder = hue === undefined ? 'upload' : `sign/${hue}`
  return ways.map(([icon, text, hrefurl]) => ({ imgurl: `/${folder}/${icon}.svg`, text, hrefurl }))
}
