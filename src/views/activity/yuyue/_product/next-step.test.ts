/*
 * Pins the order in which a booking asks for its missing parts: each row's choices are laid over
 * an empty choice, and the one step that comes back is compared.
 */
import { expect, it } from 'vitest'
import { nextStep } from './next-step'
import type { ServiceAnswer, ServiceChoice } from './service-answer'

const spec = { ggid: '101', ggname: '2 小时', num: 1 }
const worker = { id: 7, realname: '周小兰' }
const slot = { sort: 1, date: '05月03日', time: '09:00', time2: '10:00' }
const yydate = '2026年05月03日 09:00'
const withStaff = { showselectpeople: true, fwpeople: 1 }
/**
 * Two slots in a row are needed: sorts 1 and 3 leave a gap and make a run of 1, while 1 and '2'
 * make 2.
 */
const run = { selmoretime: 1, datetype1_modelselnum: '2' }

it.each<[offer: object, chosen: Partial<ServiceChoice>, step: string]>([
  [withStaff, {}, 'spec'],
  [withStaff, { spec, yydate }, 'worker'],
  [{ fwpeople: 1 }, { spec }, 'time'],
  [{ showselectpeople: 1, fwpeople: 0 }, { spec }, 'time'],
  [withStaff, { spec, worker }, 'time'],
  [withStaff, { spec, worker, yydate }, 'buy'],
  [run, { spec, yydate, yydates: [slot] }, 'longer'],
  [run, { spec, yydate, yydates: [slot, { ...slot, sort: 3 }] }, 'longer'],
  [run, { spec, yydate, yydates: [slot, { ...slot, sort: '2' }] }, 'buy'],
  [{ datetype1_modelselnum: 2 }, { spec, yydate }, 'buy'],
])('%j with %j goes on to %s', (offer, chosen, step) => {
  // These two belong to the product and the rest to the answer itself, so the flat rows are split
  // here.
  const { fwpeople, datetype1_modelselnum, ...answer } = offer as Record<string, unknown>
  const product = { fwpeople, datetype1_modelselnum }
  const choice = { worker: { id: 0, realname: '' }, yydate: '', yydates: [], ...chosen }
  expect(nextStep({ ...answer, product } as ServiceAnswer, choice)).toBe(step)
})
