import { isSet, same, t, toNumber, yuan } from '@/app'
import type { SignupEvent } from '@/records/event'

/** Money, points or both; "" for what is free. */
export function priceOf({
  sell_price,
  score_price,
}: Pick<SignupEvent, 'sell_price' | 'score_price'>): string {
  const points = toNumber(score_price) > 0 ? `${score_price}${t('积分')}` : ''
  const money = toNumber(sell_price) > 0
  if (points) return money ? `${points}+${sell_price}元` : `${points}/人`
  return same(sell_price, 0) ? '' : `￥${yuan(sell_price)}`
}

/** How signing up stands for the member, and whether that is still open. */
export function eventState(event: SignupEvent): { word: string; open: boolean } {
  const { isstart, isend, isapply } = event
  if (isSet(isend)) return { word: '报名已结束', open: false }
  if (!isSet(isstart)) return { word: '报名未开始', open: false }
  return toNumber(isapply) > 0 ? { word: '已报名', open: true } : { word: '报名进行中', open: true }
}
