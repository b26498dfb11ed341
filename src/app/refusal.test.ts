/*
 * Checks that an amount of 0 counts as there, unlike an empty text, an empty list or a missing
 * field.
 */
import { expect, it } from 'vitest'
import { isWhole } from './refusal'

it.each([
  [true, { totalprice: 0 }],
  [true, { totalprice: '0.00' }],
  [false, { totalprice: '' }],
  [false, { totalprice: [] }],
  [false, {}],
])('whole: %s, with %o', (whole, answer: { totalprice?: unknown }) =>
  expect(isWhole(answer, ['totalprice'])).toBe(whole),
)
