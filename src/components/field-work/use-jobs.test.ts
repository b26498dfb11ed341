/*
 * Runs `useJobs` on a drawn page with faked timers, a faked server and a faked position.
 * `openHall` mounts the page and waits for its first load; the cases then read the jobs or count
 * location reports in `asked`.
 */
import { expect, it, vi } from 'vitest'
import { usePage, type OpenPage } from '@/app'
import { drawForTest } from '@/app/draw-for-test'
import { currentPosition } from '@/phone/position'
import type { CrewName } from './crews'
import { useJobs } from './use-jobs'

const asked: string[] = []
vi.mock('@/phone/http', () => ({
  exchange: async (_: string, address: string) => {
    // Keeps just the module and action; an address without them would throw here.
    asked.push(/Api\w+\/\w+/.exec(address)![0])
    return JSON.stringify({ status: 1, nowtime: 1000, datalist: [{ id: 1, latitude2: 30, longitude2: 120 }] })
  },
}))
vi.mock(import('@/phone/position'), async (original) => ({ ...(await original()), currentPosition: vi.fn() }))

const reports = () => asked.filter((endpoint) => endpoint.endsWith('updatemylocation')).length

async function openHall(crew: CrewName) {
  vi.useFakeTimers()
  let page!: OpenPage
  let jobs!: ReturnType<typeof useJobs>
  const content = {
    setup() {
      page = usePage()
      jobs = useJobs(crew, 'dating')
      return () => null
    },
  }
  drawForTest(content, {})
  // Advancing by nothing lets the waiting promises settle without moving the clock.
  await vi.advanceTimersByTimeAsync(0)
  return { page, jobs }
}

it.each<[CrewName, number]>([
  ['riders', 0],
  // The server hasn't said that they may.
  ['staff', Infinity],
])('%s can take an open job at %d', async (crew, opens) => {
  const { page, jobs } = await openHall(crew)
  expect(jobs.opens(jobs.list.datalist[0])).toBe(opens)
  page.close()
})

it('tells where the phone is at once and every ten seconds, until the page is left', async () => {
  vi.mocked(currentPosition).mockResolvedValue({ latitude: 30.01, longitude: 120 })
  // The list is shared by all cases, so earlier reports must go.
  asked.length = 0
  const { page, jobs } = await openHall('staff')
  expect(reports()).toBe(1)
  // 0.01 degrees of latitude are about 1113 m.
  expect(jobs.distance(jobs.list.datalist[0])).toBe('1.1km')
  await vi.advanceTimersByTimeAsync(20_000)
  expect(reports()).toBe(3)

  // A load starts no second timer.
  await page.getdata()
  // The load brings the fourth report; the running timer is due one millisecond after this.
  await vi.advanceTimersByTimeAsync(9_999)
  expect(reports()).toBe(4)

  page.close()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(reports()).toBe(4)
})
