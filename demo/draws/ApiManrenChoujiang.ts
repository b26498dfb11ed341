/*
 * Lists draw periods and shows one of them. Both endpoints read through periodsNow, which draws
 * full periods first, so a plain read can settle a winner and pay out.
 */
import { pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { periodPage, periodRow, periodsNow } from './periods'

export function list(ask: Ask): AnswerOf<'ApiManrenChoujiang/list'> {
  // Only `st` 1 asks for drawn periods; another value or none gives the open ones.
  const isDrawn = Number(ask.data.st) === 1
  const found = periodsNow().filter(({ winner }) => !!winner === isDrawn)
  return { status: 1, datalist: pageOf(found, ask).map(periodRow) }
}

export function details({ data: { hid, cycles } }: Ask): AnswerOf<'ApiManrenChoujiang/details'> {
  // Periods of one draw share `hid`, so `cycles` is needed as well.
  const found = periodsNow().find((period) => period.hid === Number(hid) && period.cycles === Number(cycles))
  return { status: 1, ...periodPage(found ?? refuse('没有这一期活动')) }
}
