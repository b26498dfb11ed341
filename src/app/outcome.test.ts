/*
 * Checks which record of a list is taken for the one an action has added. The server is replaced
 * by two prepared lists, one read before the action and one after it.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { exchange } from '@/phone/http'
import { globalData } from './global-data'
import { addedTo } from './outcome'

vi.mock('@/phone/http', () => ({ exchange: vi.fn() }))
const server = vi.mocked(exchange)
const lists = (...rows: object[]) =>
  server.mockResolvedValueOnce(JSON.stringify({ status: 1, datalist: rows }))

beforeEach(() => {
  server.mockReset()
  Object.assign(globalData, { baseurl: 'https://shop.test/?s=/', isinit: true })
})

const old = { id: 1, tel: '13800000001', num: 2, status: 0 }
/**
 * The rows have no remark, and id and status are never compared, so tel and num decide. A row of
 * nothing but an id shares no field and proves nothing.
 */
const sent = { id: '', tel: '13800000001', num: '2', remark: '靠窗', status: 1 }

it.each([
  ['what was sent', { ...old, id: 2, num: '2.00' }, { status: 1, id: 2 }],
  ['somebody else’s', { ...old, id: 2, tel: '13900000002' }, false],
  ['one that tells nothing of it', { id: 2 }, false],
  ['the one from before', old, false],
] as const)('among the records that are there now: %s', async (_, row, found) => {
  const trace = addedTo('ApiRestaurantBooking/index', {})
  lists(old)
  await trace.begin()
  lists(row, old)
  const outcome = await trace.find(sent)
  if (found) expect(outcome).toMatchObject(found)
  else expect(outcome).toBe(false)
})
