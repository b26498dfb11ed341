/*
 * Checks the lists of optical values, how a stored record becomes a form, and what of the form is
 * saved.
 */
import { expect, it } from 'vitest'
import { changeType, choicesOf, entryOf, savedOf } from './optical-values'

// Both ends count, hence the one more: from -18 to 0 in steps of 0.25 is 72 steps and 73 values.
// The type may be a number or a string.
it.each([
  ['degress_', 1, 73, '-18.00', '0.00'],
  ['degress_', 2, 41, '0.00', '+10.00'],
  ['degress_', '3', 113, '-18.00', '+10.00'],
  ['ats_', 1, 25, '-6.00', '0.00'],
  ['ats_z', 1, 181, '0', '180'],
  ['add_', 3, 15, '0.50', '4.00'],
  ['ipd_', 1, 51, '15.00', '40.00'],
] as const)('%s of type %s has %i values from %s to %s', (value, type, count, first, last) => {
  const choices = choicesOf(value, type, [])
  expect([choices.length, choices[0], choices.at(-1)]).toEqual([count, first, last])
})

it('keeps a prescription as it is', () => {
  const stored = { type: 2, degress_right: 1.5, degress_left: '+1.30', is_ats: 1, ats_right: -0.5, ipd: '63' }
  const entry = entryOf(stored, [])
  // Stored numbers turn into the choice of equal worth, so 1.5 is found as '+1.50'.
  expect(entry).toMatchObject({ degress_right: '+1.50', ats_right: '-0.50', ipd: '63.00' })
  // No list has it, and nobody may change it unasked.
  expect(entry.degress_left).toBe('+1.30')
  // Only the spheres are reset, even one that no list has; the pupil distance stays.
  changeType(entry, '3')
  expect([entry.degress_left, entry.ipd]).toEqual(['0.00', '63.00'])
})

it('saves what belongs to the kind of vision', () => {
  // An empty form has type 1 and a single pupil distance, so `add_right` and `ipd_right` are
  // dropped on saving although they are filled.
  const entry = { ...entryOf(undefined, []), add_right: '1.00', ipd: '63.00', ipd_right: '31.00' }
  expect(savedOf(entry)).toMatchObject({ ats_right: '0.00', ipd: '63.00' })
  expect(Object.keys(savedOf(entry))).not.toContain('add_right')
  const both = savedOf({ ...entry, type: '3', double_ipd: '1' })
  expect([both.add_right, both.ipd_right, both.ipd]).toEqual(['1.00', '31.00', undefined])
})
