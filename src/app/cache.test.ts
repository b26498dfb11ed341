import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { getCache, removeCache, setCache } from './cache'
import { getLocationCache, setLocationCache } from './member-place'

const minute = 60_000

beforeEach(() => {
  vi.useFakeTimers()
  localStorage.clear()
})
afterEach(() => void vi.useRealTimers())

it('keeps a value for its lifetime, counted from the last read', () => {
  setCache('key', { a: 1 }, 10)
  vi.advanceTimersByTime(9 * minute)
  expect(getCache('key')).toEqual({ a: 1 })
  vi.advanceTimersByTime(9 * minute)
  expect(getCache('key')).toEqual({ a: 1 })
  vi.advanceTimersByTime(11 * minute)
  expect(getCache('key')).toBe('')
  expect(localStorage.getItem('key')).toBeNull()
})

it('keeps the expiry when a value is stored again without one', () => {
  setCache('key', 1, 10)
  setCache('key', 2)
  vi.advanceTimersByTime(11 * minute)
  expect(getCache('key')).toBe('')
})

it('clears everything without a key', () => {
  setCache('session_id', 'x')
  removeCache('')
  expect(getCache('session_id')).toBe('')
})

it('gives the location record one lifetime, set by the last writer that names one', () => {
  expect(getLocationCache()).toEqual({})
  expect(getLocationCache('latitude')).toBe('')
  setLocationCache('latitude', 30.2, 10)
  setLocationCache('tableid', 5, 3600)
  vi.advanceTimersByTime(60 * minute)
  expect(getLocationCache()).toEqual({ latitude: 30.2, tableid: 5 })
})
