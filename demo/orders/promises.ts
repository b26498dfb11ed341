import type { Fields } from '../ask'
import { earn } from '../funds'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { secondsOf } from '../texts'

/** What a product's page promises for each piece: points to its buyer, and commission to who has brought them. */
export const promisedFor = (price: number, share = 0.05) => ({
  givescore: Math.floor(price / 10),
  commission: (price * share).toFixed(2),
})

/** What an order brings by what was promised for its lines; what goes back brings nothing. */
export function broughtBy(order: Fields, promise: 'givescore' | 'commission'): number {
  const lines: Fields[] = order.prolist ?? [order]
  const sum = lines.reduce((all, line) => {
    const kept = Number(line.num ?? 1) - (line.refund_num ?? 0)
    return all + Number(line[promise] ?? 0) * kept
  }, 0)
  return Math.round(sum * 100) / 100
}

/** Whether its buyer had come before they ordered: the demo's samples are older than most members. */
export const isSince = ({ createtime }: Fields, { joined }: Member) => secondsOf(createtime) >= joined

export const rewardRemark = '下级下单奖励金'

/** What somebody has earned by, as their log tells it. */
export const rewardedBy = ({ totalprice, bid }: Fields, { nickname, headimg }: Member) => {
  const { name, logo } = sellerOf(bid)
  return { totalprice, member: { nickname, headimg }, business: { name, logo } }
}

/** The buyer has what they ordered. */
export function keepPromises(order: Fields, buyer: Member) {
  earn(buyer, 'score', broughtBy(order, 'givescore'), '购物赠送')
  if (!buyer.inviter || !isSince(order, buyer)) return
  const told = { order: rewardedBy(order, buyer) }
  earn(buyer.inviter, 'commission', broughtBy(order, 'commission'), rewardRemark, told)
}
