/*
 * Checks the order, the limit of five and the dropping of doubles, with each letter as one
 * searched word.
 */
import { beforeEach, expect, it } from 'vitest'
import { readHistory, remember } from './search-history'

beforeEach(() => localStorage.clear())

it.each([
  ['ABCDEF', 'FEDCB'],
  ['ABCDEFC', 'CFEDB'],
  ['ABA', 'AB'],
  ['', ''],
])('after searching %s it holds %s', (searched, held) => {
  for (const word of searched) remember('words', word)
  // An empty word must leave the history as it was.
  remember('words', '')
  expect(readHistory('words').join('')).toBe(held)
})
