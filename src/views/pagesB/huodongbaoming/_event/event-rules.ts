import { t } from '@/app/text'
import { isOn, isSet, same, toNumber, yuan } from '@/app'
import { isAt, type Deeds } from '@/components/orders/line-orders/deeds'
import type { SignupEvent, SignupOrder } from '@/records/event'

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

export function orderState({ status }: SignupOrder): string {
  return { 0: '待付款', 1: '待使用', 3: '已完成', 4: '订单已关闭' }[toNumber(status)] ?? ''
}

export function orderDeeds(order: SignupOrder, complete: () => unknown): Deeds {
  return [
    isAt(order, 0) && 'close',
    isAt(order, 0) && 'pay',
    isAt(order, 1) && !!order.hexiao_qr && 'code',
    isAt(order, 1) && isOn(order.protype) && { text: '确认完成', primary: true, run: complete },
    isAt(order, 3, 4) && 'remove',
  ]
}

export function paidOf({ totalprice, totalscore }: SignupOrder): string {
  const money = toNumber(totalprice) > 0 ? `￥${totalprice}` : ''
  if (toNumber(totalscore) <= 0) return money
  return money ? `${money} + ${totalscore}` : `${totalscore} ${t('积分')}`
}
