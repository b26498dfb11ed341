/*
 * Labels the statuses 0, 1 and 2; any other number gives an empty text.
 */
import { toNumber } from '@/app'
import type { HandRecord } from '@/records/hand-work'

export const handState = ({ status }: HandRecord) =>
  ['待商家收货', '已完成', '已驳回'][toNumber(status)] ?? ''
