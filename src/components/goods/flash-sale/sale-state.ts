import { toNumber } from '@/app'
import type { SaleWindow } from '@/records/flash-sale'

interface SaleState {
  name: string
  /** What the time is counted down to. */
  until?: string
  button: string
}

const states: SaleState[] = [
  { name: '即将开始', until: '距开始', button: '即将开始' },
  { name: '抢购中', until: '距结束', button: '立即抢购' },
  { name: '已结束', button: '已结束' },
]

export function stateOf({ seckill_status }: SaleWindow): SaleState {
  return states[toNumber(seckill_status)] ?? states[2]
}

/** The moment at which its state changes, in Unix seconds; 0 when it never will. */
export function changeOf({ seckill_status, starttime, endtime }: SaleWindow): number {
  return toNumber([starttime, endtime][toNumber(seckill_status)])
}

/** The first moment at which one of them changes. */
export function firstChange(sales: SaleWindow[]): number {
  const changes = sales.map(changeOf).filter(Boolean)
  return changes.length ? Math.min(...changes) : 0
}
