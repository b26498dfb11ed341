/*
 * Checks that a visit without a table resumes the remembered one only at the merchant it belongs
 * to, and that the notice of a table's price is spaced out in time. Calls within a test build on
 * what earlier ones stored, so their order matters.
 */
import { beforeEach, expect, it } from 'vitest'
import { isTipDue } from './tip-due'
import { beginVisit, headcountOf, keepHeadcount, noteTable } from './visit'

beforeEach(() => localStorage.clear())

it('goes on at the last table of the same restaurant', () => {
  beginVisit({ tableId: '3' })
  noteTable('3', 4)
  keepHeadcount('3', 5)
  expect(beginVisit({})).toMatchObject({ bid: 4, tableId: '3' })
  expect(beginVisit({ bid: '4' })).toMatchObject({ bid: '4', tableId: '3' })
  expect(headcountOf('3')).toBe(5)
  expect(beginVisit({ bid: '5' }).tableId).toBe('')
  // `select_bid` outranks `bid`, so the table of merchant 4 is found again.
  expect(beginVisit({ bid: '5', select_bid: '4' })).toMatchObject({ bid: '4', tableId: '3' })
  // The operator's own restaurant has tables too.
  beginVisit({ tableId: '8', bid: '0' })
  expect(beginVisit({ bid: '0' }).tableId).toBe('8')
  expect(beginVisit({ bid: '4' }).tableId).toBe('')
  // Its code begins anew, with as many guests as it says.
  beginVisit({ tableId: '3', bid: '4', renshu: '2' })
  expect(headcountOf('3')).toBe('2')
  beginVisit({ tableId: '3' })
  // A link with a table but no `renshu` overwrites the remembered 2 with "".
  expect(headcountOf('3')).toBe('')
})

it('tells what a table costs once in four hours', () => {
  const hour = 3600_000
  const start = 1e12
  const room = { id: 3, name: '', minprice: '50.00' }
  // Time counts from the last telling: exactly 4 hours is too soon, and 8 is only 3.9 after 4.1.
  const told = [0, 4, 4.1, 8, 8.2].map((hours) => isTipDue(room, start + hours * hour))
  expect(told).toEqual([true, false, true, false, true])
  expect(isTipDue({ id: 4, name: '', minprice: '0.00', timing_fee_type: '1' }, start)).toBe(true)
  expect(isTipDue({ id: 5, name: '', minprice: '0.00', timing_fee_type: 0 }, start)).toBe(false)
})
