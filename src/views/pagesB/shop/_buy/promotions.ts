import { cents } from '@/app/money'
import { same, toList } from '@/app/values'
import type { Promotion } from '@/records/checkout'
import type { ShopChoice } from './choices'
import type { BuyShop } from './record'

/** Those that the order still reaches. */
export function chosenPromotions({ cuxiaolist }: BuyShop, { promotions }: ShopChoice): Promotion[] {
  return toList(promotions).filter(({ id }) => toList(cuxiaolist).some((offered) => same(offered.id, id)))
}

/** What they change, in cents: less below 0, more above. */
export function promotionMoney(promotions: Promotion[], { cuxiaolist }: BuyShop): number {
  return promotions.reduce((sum, { id, type, money }) => {
    const worth = toList(cuxiaolist).find((offered) => same(offered.id, id))?.cuxiaomoney
    const changes: Record<string, number> = {
      1: -cents(money),
      3: cents(money),
      4: -cents(worth),
      5: -cents(worth),
      6: -cents(money),
    }
    return sum + (changes[String(type)] ?? 0)
  }, 0)
}
