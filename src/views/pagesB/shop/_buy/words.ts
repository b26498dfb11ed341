import { fromCents } from '@/app/money'

/** "-¥12.00" of 1200 cents, nothing of 0. */
export function minus(cents = 0): string {
  return cents > 0 ? `-¥${fromCents(cents)}` : ''
}
