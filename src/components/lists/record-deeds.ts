import { dropRow, same, toNumber, type OpenPage } from '@/app'
import type { OrderButton } from '@/components/orders/order-actions/order-button'
import type { Loose } from '@/records/loose'

/** The tabs of what is on sale or not, with the counts that come with the list. */
export const saleTabs = (counts: {
  countall?: Loose
  count0?: Loose
  count1?: Loose
}): [st: string, label: string][] => [
  ['all', `全部(${toNumber(counts.countall)})`],
  ['1', `已上架(${toNumber(counts.count1)})`],
  ['0', `已下架(${toNumber(counts.count0)})`],
]

/** A colleague may have changed or deleted it: the list then shows how it stands. */
const shown = { success: '1', lost: 'again', then: 'reload' } as const

/** Puts a record on sale or takes it off. */
export function saleButton(
  page: OpenPage,
  endpoint: string,
  { id, status }: { id: Loose; status?: Loose },
): OrderButton {
  const st = same(status, 0) ? 1 : 0
  const text = st ? '上架' : '下架'
  const options = { ...shown, confirm: `确定要${text}吗?` }
  return { text, look: 'plain', run: () => void page.act(endpoint, { st, id }, options) }
}

/** Deletes what a row of a list shows. The row goes at once, whatever becomes of the load that follows. */
export async function removeRow(
  page: OpenPage,
  row: object,
  endpoint: string,
  data: object,
  options: Parameters<OpenPage['act']>[2] = {},
) {
  const isDone = await page.act(endpoint, data, { then: 'reload', lost: 'again', ...options })
  if (isDone) dropRow(row)
}

/** Deletes a record; `module` is asked for "del". `what` names it in the question: "该菜品"; its id is sent as `key`. */
export function removeButton(
  page: OpenPage,
  module: string,
  row: { id: Loose },
  what = '',
  key = 'id',
): OrderButton {
  const options = { ...shown, confirm: `确定要删除${what}吗?`, waiting: '删除中' }
  const run = () => void removeRow(page, row, `${module}/del`, { [key]: row.id }, options)
  return { text: '删除', look: 'plain', run }
}

/** Leads to the form in which the record is edited. */
export const editButton = (page: OpenPage, form: string, { id }: { id: Loose }): OrderButton => ({
  text: '编辑',
  look: 'plain',
  run: () => page.goto(`${form}${form.includes('?') ? '&' : '?'}id=${id}`),
})
