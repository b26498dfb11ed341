import { filled, isOn, t, toNumber, yuan } from '@/app'
import type { TeamProduct } from '@/records/team'

/** Where the reward is shown. Each place has words of its own for a coupon. */
type RewardPlace = 'page' | 'list' | 'category'

/** What a member of a full team gets who isn't drawn; "" where it isn't shown. */
export function luckyReward(row: TeamProduct, place: RewardPlace): string {
  const { linktype, bzjl_type, money, fy_money_val = money, bzj_score, bzj_commission } = row
  const kind = isOn(linktype) ? toNumber(bzjl_type) : 1
  const coupon = { page: t('优惠券'), list: filled`${money}${t('优惠券')}`, category: '' }
  const rewards = [
    '',
    `${yuan(fy_money_val ?? 0)}元参与奖`,
    filled`${bzj_score}${t('积分')}`,
    filled`${yuan(bzj_commission)}元${t('佣金')}`,
    coupon[place],
  ]
  return rewards[kind] ?? ''
}

/** "2人各得5元参与奖" on a card; "" when everybody gets the goods. */
export function rewardLine(row: TeamProduct, place: RewardPlace): string {
  const others = toNumber(row.teamnum) - toNumber(row.gua_num)
  const reward = luckyReward(row, place)
  return others > 0 && reward ? `${others}人${others > 1 ? '各' : ''}得${reward}` : ''
}
