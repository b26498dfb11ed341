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
  const isTooShort = isOn(selmoretime) && yydates.length < toNumber(product.datetype1_modelselnum)
  return isTooShort ? 'longer' : 'buy'
}
