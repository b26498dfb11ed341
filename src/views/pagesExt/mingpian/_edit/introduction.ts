/*
 * Builds the page blocks that introduce somebody and changes them without touching what was passed
 * in. `block` gives all kinds the same frame and a new id, and the makers for text, pictures and
 * film add their own parameters. `reworded` and `moved` return copies, so a caller has to store
 * the result.
 */
import type { PageBlock } from '@/records/page-block'

const newId = (kind: string) => `${kind}${Date.now()}${Math.floor(Math.random() * 1_000_000)}`

const everybody = { quanxian: { all: true }, platform: { all: true } }
const edges = { margin_x: '0', margin_y: '0', padding_x: '0', padding_y: '0' }

function block(temp: string, params: object, data: unknown = ''): PageBlock {
  // `everybody` is spread last, so parameters of the same name cannot replace it.
  const found = { id: newId('M'), temp, params: { ...params, ...everybody }, data, other: '', content: '' }
  return found as PageBlock
}

export const textBlock = (text: string) =>
  block('text', {
    content: text,
    showcontent: text,
    bgcolor: '#ffffff',
    fontsize: '14',
    lineheight: '20',
    letter_spacing: '0',
    bgpic: '',
    align: 'left',
    color: '#000',
    margin_x: '0',
    margin_y: '0',
    padding_x: '5',
    padding_y: '5',
  })

export const pictureBlock = (pictures: string[]) =>
  block(
    'picture',
    { bgcolor: '#FFFFFF', ...edges },
    pictures.map((imgurl) => ({ id: newId('p'), imgurl, hrefurl: '', option: '0' })),
  )

export const filmBlock = (src: string) => block('video', { bgcolor: '#FFFFFF', ...edges, src })

export const textOf = ({ params }: PageBlock) =>
  String((params as { showcontent?: string }).showcontent ?? '')

/** The same text block with other words. */
export function reworded(found: PageBlock, text: string): PageBlock {
  // Both texts change together, since `textOf` reads `showcontent` alone; the id stays the same.
  return { ...found, params: Object.assign({}, found.params, { content: text, showcontent: text }) }
}

/** One step up (-1) or down (1); at the end nothing changes. */
export function moved<T>(list: T[], place: number, by: -1 | 1): T[] {
  const target = place + by
  // The very same list comes back here, not a copy.
  if (target < 0 || target >= list.length) return list
  // With place 0 and by 1, entries 0 and 1 trade places in the copy.
  const changed = [...list]
  ;[changed[place], changed[target]] = [list[target], list[place]]
  return changed
}
