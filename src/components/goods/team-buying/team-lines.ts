import { filled, isOn, toNumber } from '@/app'
import { linkOf } from '@/components/goods/selling-lines/lines'
import type { TeamProduct } from '@/records/team'
import { rewardLine } from './lucky-reward'

/** The lines that sell to teams. In a lucky one, some of a full team are drawn to get the goods. */
export type TeamLine = 'collage' | 'luckycollage'

/** How the checkout is told who has recommended the product. */
export const referrerKey = { collage: 'teampid', luckycollage: 'shareid' }

/** What a card in a list says beside name and prices. */
interface CardWords {
  /** Before the name. */
  tag?: string
  sold: string[]
  /** How the winners are drawn, and what the others get. */
  rules?: string[]
  verb?: string
}

export function cardWords(line: TeamLine, row: TeamProduct, place: 'list' | 'category'): CardWords {
  const { teamnum, gua_num, sales = 0, show_teamnum } = row
  if (line === 'collage') {
    return { tag: hasSize(row) ? filled`${teamnum}人团` : '', sold: [`已拼成${sales}件`], verb: '去拼团' }
  }
  const rules = [filled`${teamnum}人拼团 ${gua_num}人得商品`, rewardLine(row, place)]
  if (place === 'list') {
    return { sold: [filled`${teamnum}人拼`, `已拼成${sales}件`], rules: isOn(show_teamnum) ? rules : [] }
  }
  return { tag: filled`${teamnum}人拼`, sold: [toNumber(sales) > 0 ? `已拼${sales}` : ''], rules }
}

/** Whether its teams are full at some point; others end with their time alone. */
export function hasSize({ collage_type }: TeamProduct): boolean {
  return !toNumber(collage_type)
}

/** Goods of lucky buying may have a page on which every kind of reward is told. */
export function productLink(line: TeamLine, { id }: TeamProduct, second: boolean): string {
  return linkOf(line, line === 'luckycollage' && second ? 'product2' : 'product', { id })
}
