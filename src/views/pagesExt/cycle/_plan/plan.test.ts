/*
 * Pins the link to the checkout as text: `num` appears both as the third part of `prodata` and by
 * itself, and the commas stay unencoded.
 */
import { expect, it } from 'vitest'
import { checkoutLink } from './plan'

it('tells the checkout what comes each time, how many times, how often and from when on', () => {
  const plan = { qsnum: 8, pspl: '2', start_date: '2026-12-28' }
  expect(checkoutLink(plan, { proid: 26, ggid: 2601, num: 3 })).toBe(
    '/pagesExt/cycle/buy?prodata=26,2601,3&qsdata=8,2,2026-12-28&num=3',
  )
})
