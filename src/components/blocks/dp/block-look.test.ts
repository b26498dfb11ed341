/*
 * Checks that lengths grow by 0.022rem a unit and fonts by 0.02rem, so 10 gives 0.22rem and 14
 * gives 0.28rem.
 */
import { expect, it } from 'vitest'
import { blockLook } from './block-look'

it('turns the designer’s lengths into the screen’s', () => {
  const params = { margin_x: 10, margin_y: '5', padding_x: '0', fontsize: '14', borderradius: '8' }
  expect(blockLook(params)).toMatchObject({
    margin: '0.11rem 0.22rem',
    padding: '0rem 0rem',
    fontSize: '0.28rem',
    borderRadius: '8px',
  })
})
