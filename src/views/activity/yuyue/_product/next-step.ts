import { isOn, toNumber } from '@/app'
import type { ServiceAnswer, ServiceChoice } from './service-answer'

/** What a booking still needs before the checkout, in the order in which it is asked for. */
export function nextStep(
  { product, showselectpeople, selmoretime }: ServiceAnswer,
  { spec, worker, yydate, yydates }: ServiceChoice,
): 'spec' | 'worker' | 'time' | 'longer' | 'buy' {
  if (!toNumber(spec?.ggid)) return 'spec'
  if (isOn(showselectpeople) && isOn(product.fwpeople) && !toNumber(worker.id)) return 'worker'
  if (!yydate) return 'time'
  return isOn(selmoretime) && longestRun(yydates) < toNumber(product.datetype1_modelselnum) ? 'longer' : 'buy'
}

/** How many slots follow each other without a gap. */
function longestRun(slots: ServiceChoice['yydates']): number {
  const numbers = slots.map(({ sort }) => toNumber(sort)).sort((a, b) => a - b)
  let run = 0
  return Math.max(
    0,
    ...numbers.map((number, place) => (run = number === numbers[place - 1] + 1 ? run + 1 : 1)),
  )
}
