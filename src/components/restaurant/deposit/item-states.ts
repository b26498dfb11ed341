import { toNumber } from '@/app'

/** How it is with something that a restaurant keeps, by its status. */
export function itemState(status: unknown): string {
  return ['审核中', '寄存中', '已取走', '未通过', '已过期'][toNumber(status)] ?? ''
}
