/*
 * Lets staff verify a customer's code and look through what they have verified. Each call first
 * gets the account from staffOf; its `un` is the key under which verify logs and doneBy finds the
 * entries again.
 */
import { pageOf, type AnswerOf, type Ask } from '../ask'
import { isTheirs, staffOf } from '../staff/staff'
import { doneBy, monthOf, verify } from './verifying'

export function hexiao(ask: Ask) {
  const own = staffOf(ask, 'hexiao')
  // The code's own `mdid` is spread last and wins; a free order brings none and so counts for the
  // staff member's store.
  const order = verify(ask, own.un, (meant) => isTheirs(own, { mdid: own.mdid, ...meant }))
  return { status: 1, msg: '核销成功', order, hexiao_type: 1, mendian_no_select: 0 }
}

/** What the staff member has verified: all of it, of a customer or of a month. */
export function record(ask: Ask) {
  const { un } = staffOf(ask, 'hexiao')
  return { status: 1, datalist: pageOf(doneBy(un, ask.data), ask) }
}

export function recordgroup(ask: Ask): AnswerOf<'ApiAdminHexiao/recordgroup'> {
  const months = doneBy(staffOf(ask, 'hexiao').un).map(monthOf)
  // The sets reduce one entry per verification to one per year and month: three in July 2026 give
  // one "2026年" with one "7月".
  const years = [...new Set(months.map(([year]) => year))]
  const yearlist = years.map((name) => {
    const own = new Set(months.filter(([year]) => year === name).map(([, month]) => month))
    return { name, monthlist: [...own].map((name) => ({ name })) }
  })
  return { status: 1, yearlist }
}
