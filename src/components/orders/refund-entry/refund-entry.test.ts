/*
 * Pins which half-typed amounts pass: unfinished ones do, while signs, exponents and thousandths
 * do not.
 */
import { expect, it } from 'vitest'
import { isAmount } from './refund-entry'

it('knows no amount beyond the cent', () => {
  expect(['', '9', '9.', '.5', '9.99', '9.999', '-1', '1e1', '9.9.9'].filter(isAmount)).toEqual([
    '',
    '9',
    '9.',
    '.5',
    '9.99',
  ])
})
