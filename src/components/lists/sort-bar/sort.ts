import { same } from '@/app'

export interface Sort {
  /** "" until the member chooses; the server then sorts as it likes. */
  field: string
  order: '' | 'asc' | 'desc'
}

export interface SortChoice {
  name: string
  /** "" leaves the order to the server. */
  field: string
  /** Always ascending, such as a distance; any other is descending. */
  rises?: boolean
  /** Begins ascending; each further tap turns it round. */
  turns?: boolean
}

export const productSorts: SortChoice[] = [
  { name: '综合', field: 'sort' },
  { name: '销量', field: 'sales' },
  { name: '价格', field: 'sell_price', turns: true },
]

/** The ones that the server names, beside "综合". */
export function offeredSorts(fields: string[]): SortChoice[] {
  return productSorts.filter(({ field }) => field === 'sort' || fields.includes(field))
}

export function nextSort({ field, rises, turns }: SortChoice, { order }: Sort): Sort {
  if (!field) return { field, order: '' }
  return { field, order: rises || (turns && order !== 'asc') ? 'asc' : 'desc' }
}

/** Before any choice the first one, "综合", is the one in force. */
export function isChosen(choice: SortChoice, { field }: Sort): boolean {
  return choice.field === field || same(choice.field, field || 'sort')
}
