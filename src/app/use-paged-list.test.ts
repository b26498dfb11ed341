/*
 * Runs the real paged list against a mocked `exchange`, so that each test decides what the server
 * sends. `open` draws a bare page whose setup calls `usePage` and then `usePagedList`, waits until
 * the first load is over and hands back the reactive list, which the tests go on to drive through
 * `getdata` and `changetab`. Answers queued with `answers` are used up in the order of the
 * requests, so they have to be queued before the call that asks for them.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { exchange } from '@/phone/http'
import { drawForTest } from './draw-for-test'
import { globalData } from './global-data'
import { usePage } from './use-page'
import { dropRow, usePagedList, type PagedList } from './use-paged-list'

vi.mock('@/phone/http', () => ({ exchange: vi.fn() }))
vi.mock('./dialog-controls', () => ({ tell: vi.fn(), showToast: vi.fn(), closeToast: vi.fn() }))

interface Row {
  id: number
}

const server = vi.mocked(exchange)
const answers = (status: number, ...ids: number[]) =>
  server.mockResolvedValueOnce(JSON.stringify({ status, datalist: ids.map((id) => ({ id })) }))

/** A page that is a list, once it has loaded. */
async function open(): Promise<PagedList<Row>> {
  let list: PagedList<Row>
  const content = {
    setup() {
      usePage()
      list = usePagedList<Row>('ApiNote/list', { st: 'all' })
      return () => null
    },
  }
  drawForTest(content, {})
  await vi.waitFor(() => expect(list.loading).toBe(false))
  return list!
}
const idsOf = (list: PagedList<Row>) => list.datalist.map(({ id }) => id)

beforeEach(() => {
  // Drops queued answers and the implementation that the first test sets, which would otherwise
  // answer in later tests.
  server.mockReset()
  Object.assign(globalData, { baseurl: 'https://shop.test/?s=/', isinit: true })
})

it('asks for each page once, until one is empty, and for the same ones when it loads anew', async () => {
  // With 30 rows drawn at a time, the first page draws 30 of its 32 rows. The first append draws
  // the other 2 without a request, the next three ask for pages 2, 3 and the empty 4, and the
  // remaining four return at once because `nomore` is set.
  const ids = Array.from({ length: 36 }, (_, place) => place + 1)
  // More than are drawn at a time, and less.
  const pages = [ids.slice(0, 32), ids.slice(32, 34), ids.slice(34)]
  const asked: number[] = []
  server.mockImplementation((_method, _address, body) => {
    const { pagenum } = JSON.parse(body as string) as { pagenum: number }
    asked.push(pagenum)
    const datalist = (pages[pagenum - 1] ?? []).map((id) => ({ id }))
    return Promise.resolve(JSON.stringify({ status: 1, datalist }))
  })
  const list = await open()
  for (let end = 0; end < 8; end++) await list.getdata(true)
  expect(asked, 'pages asked for').toEqual([1, 2, 3, 4])
  expect(idsOf(list)).toEqual(ids)
  // `pagenum` is 4 by now, so one call asks for pages 1 to 4 together. All 36 rows are drawn at
  // once, as many as stood there before, and the empty fourth answer sets `nomore` again, so the
  // append after it sends nothing.
  await list.getdata()
  await list.getdata(true)
  expect(asked.slice(4), 'pages asked for anew').toEqual([1, 2, 3, 4])
  expect(idsOf(list)).toEqual(ids)
})

it('shows a row once that new ones have pushed to the next page', async () => {
  answers(1, 1, 2, 3)
  const list = await open()
  // Row 3 stood on page 1 and comes again on page 2; its id is known already, so only 4 is added.
  answers(1, 3, 4)
  await list.getdata(true)
  expect(idsOf(list)).toEqual([1, 2, 3, 4])
  // A page with nothing but known rows counts as the end, though its answer isn't empty.
  answers(1, 3, 4)
  await list.getdata(true)
  expect([idsOf(list), list.nomore]).toEqual([[1, 2, 3, 4], true])
})

it('shows it once, too, when pages that are loaded anew repeat it', async () => {
  answers(1, 1, 2)
  const list = await open()
  answers(1, 3, 4)
  await list.getdata(true)
  // Two answers are needed, as `pagenum` is 2 and both pages are asked for again. Loading anew
  // starts with no known ids, so 1 is taken from the first answer and skipped in the second.
  answers(1, 9, 1)
  answers(1, 1, 2)
  await list.getdata()
  expect(idsOf(list)).toEqual([9, 1, 2])
})

it('takes a refusal for no empty list', async () => {
  answers(1, 1, 2)
  const list = await open()
  // Rows of the same tab stand there, so a refusal leaves them and doesn't set `lost`.
  answers(0)
  await list.getdata()
  expect([idsOf(list), list.nodata, list.lost]).toEqual([[1, 2], false, false])
  // A change of tab marks the rows as outdated. A refusal then clears them and sets `lost`, while
  // `nodata` stays false because no answer was taken.
  answers(0)
  list.changetab('1')
  // `changetab` returns no promise to wait for.
  await vi.waitFor(() => expect(list.loading).toBe(false))
  expect([idsOf(list), list.nodata, list.lost]).toEqual([[], false, true])
})

it('keeps rows that look alike where nothing tells them apart', async () => {
  // Without an id the row object itself is the key, and each parsed answer brings new objects: 2
  // and 2 make 4.
  const same = JSON.stringify({ status: 1, datalist: [{ money: '5.00' }, { money: '5.00' }] })
  server.mockResolvedValueOnce(same).mockResolvedValueOnce(same)
  const list = await open()
  await list.getdata(true)
  expect(list.datalist).toHaveLength(4)
})

it('lets a deleted row go though the load that follows gets lost', async () => {
  answers(1, 1, 2)
  const list = await open()
  dropRow(list.datalist[0])
  // Row 2 still stands there, so the failed load counts as a renewal and leaves what `dropRow`
  // left.
  server.mockRejectedValueOnce(new Error())
  await list.getdata()
  expect(idsOf(list)).toEqual([2])
})
