/*
 * Gives the signed change that one promotion makes to a shop's price.
 */
import { cents, same, toList } from '@/app'
import type { Promotion } from '@/records/checkout'
import type { BuyShop } from '@/records/shop-checkout'

/** What a promotion changes, in cents: less below 0, more above. */
export function promotionPrice({ cuxiaolist }: BuyShop, { id, type, money }: Promotion): number {
  const worth = toList(cuxiaolist).find((offered) => same(offered.id, id))?.cuxiaomoney
  // Types 4 and 5 take their worth from the shop's list, the others from the promotion passed in;
  // an unknown type changes nothing.
  const changes: Record<string, number> = {
    1: -cents(money),
    3: cents(money),
    4: -cents(worth),
    5: -cents(worth),
    6: -cents(money),
  }
  return changes[String(type)] ?? 0
}
