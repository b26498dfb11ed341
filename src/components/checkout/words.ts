import { inYuan } from '@/app'

/** What is taken off: "-￥12.00" of 1200 cents, "+￥12.00" of -1200, nothing of 0. */
export function minus(cents = 0): string {
  return cents ? `${cents > 0 ? '-' : '+'}￥${inYuan(Math.abs(cents))}` : ''
}
