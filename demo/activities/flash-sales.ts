import { refuse, type Fields } from '../ask'
import type { Good } from '../goods/goods'
import { offerRows } from './offers'
import { now } from '../texts'

const session = 7200

/** Unix seconds at which the running flash sales end: every two hours new ones begin. */
export function endOfFlashSale(): number {
  return (Math.floor(now() / session) + 1) * session
}

const opened = now()

/** When some goods are sold that don't belong to the running session. */
const others: Record<number, () => number> = {
  // Opens before the eyes of who has just started the demo.
  12: () => opened + 180,
  28: endOfFlashSale,
  36: () => endOfFlashSale() - 2 * session,
}

/** The flash sale of a product: 0 not begun, 1 running, 2 over. */
export function saleOf({ id }: Pick<Good, 'id'>): Fields {
  const starttime = others[id]?.() ?? endOfFlashSale() - session
  const endtime = starttime + session
  const seckill_status = now() < starttime ? 0 : now() < endtime ? 1 : 2
  return { seckill_status, starttime, endtime }
}

/** Nothing is sold before it begins. */
export function withSales(row: Fields): Fields {
  return saleOf({ id: row.id }).seckill_status ? row : { ...row, sales: 0 }
}

/** Refuses what isn't sold now. */
export function checkSale(good: Good) {
  const { seckill_status } = saleOf(good)
  if (seckill_status !== 1) refuse(seckill_status ? '秒杀已结束' : '秒杀还没有开始')
}

const order = [1, 0, 2]

/** The running sales first, then those to come. */
export function flashSales(): Fields[] {
  return offerRows('seckill')
    .map((row) => ({ ...withSales(row), ...saleOf({ id: row.id }) }) as Fields)
    .sort((a, b) => order.indexOf(a.seckill_status) - order.indexOf(b.seckill_status))
}
