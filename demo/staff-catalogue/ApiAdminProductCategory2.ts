/*
 * Lets staff list, read and save their merchant's product categories, a tree of at most three
 * levels. `rowsOf` gives rows for display, with the depth in `deep`, while `own` gives the stored
 * categories that saving changes. Both take the `bid` from `staffOf`, not from the request's data.
 * Saving makes its checks first and writes last, so a refusal leaves the tree as it was.
 */
import { pageOf, refuse, type Ask, type Endpoint } from '../ask'
import { categoriesOf, categoryRows, choice } from '../goods/catalogue'
import { staffOf } from '../staff/staff'
import { fileOf } from '../texts'

const levels = 3

const own = (ask: Ask) => categoriesOf(staffOf(ask, 'product').bid)
const rowsOf = (ask: Ask) => categoryRows(staffOf(ask, 'product').bid)

export const index = (ask: Ask) => ({ status: 1, datalist: pageOf(rowsOf(ask), ask) })

export const edit: Endpoint = {
  get(ask) {
    const rows = rowsOf(ask)
    const id = Number(ask.data.id)
    const data = id ? (rows.find((row) => row.id === id) ?? refuse('分类不存在')) : { parentid: 0, status: 1 }
    // `deep` starts at 0, so categories at depth 0 or 1 can take a child. The category being
    // edited isn't offered as its own parent.
    const above = rows.filter((row) => row.deep < levels - 1 && row.id !== id)
    return { status: 1, data, clist: [{ id: 0, name: '无（一级分类）' }, ...above.map(choice)] }
  },
  post(ask) {
    const { id, name, parentid: pid, pic, sort, status } = ask.data
    const rows = rowsOf(ask)
    const above = rows.find((row) => row.id === Number(pid) && row.id !== Number(id))
    if (!name) refuse('请输入分类名称')
    if (Number(pid) && !above) refuse('上级分类不存在')
    const entered = {
      name,
      pid: Number(pid) || 0,
      pic: fileOf(pic),
      sort: Number(sort) || 0,
      isHidden: Number(status) === 0,
    }
    const known = own(ask).find((category) => category.id === Number(id))
    if (Number(id) && !known) refuse('分类不存在')
    // Adds the depth where the category lands to the levels it brings along. Under a parent with
    // `deep` 1 a category without children gives 2 + 1 = 3 and passes; with one level below it the
    // sum is 4 and is refused. A new category has height 1.
    if ((above ? above.deep + 1 : 0) + heightOf(ask, known?.id) > levels) refuse('分类最多三级')
    // A known category is changed in place and keeps its id. New ids are one above the highest,
    // and at least 1001.
    if (known) Object.assign(known, entered)
    else own(ask).push({ ...entered, id: Math.max(1000, ...own(ask).map((category) => category.id)) + 1 })
    return { status: 1, msg: '保存成功' }
  },
}

/** How many levels a category takes with those below it. */
const heightOf = (ask: Ask, id?: number): number =>
  1 +
  Math.max(
    0,
    ...own(ask)
      .filter(({ pid }) => id && pid === id)
      .map((below) => heightOf(ask, below.id)),
  )
