import { cents, same, toList } from '@/app'
import type { Promotion, PromotionOffer } from '@/records/checkout'

/** Nothing until the member has decided. */
interface PromotionChoice {
  promotions?: Promotion[]
}

/** What the member has chosen, as long as the order reaches it; the server's proposal before. */
export function chosenPromotions(
  { cuxiaolist, cuxiaoid = '' }: PromotionOffer,
  { promotions }: PromotionChoice,
): Promotion[] {
  const offered = toList(cuxiaolist)
  const isAmong = (ids: unknown[]) => (one: Promotion) => ids.some((id) => same(id, one.id))
  if (promotions) return promotions.filter(isAmong(offered.map(({ id }) => id)))
  return offered.filter(isAmong([cuxiaoid].flat()))
}

/** As `PromotionChoice` takes them: nothing while there is neither a decision nor a proposal. */
export function shownPromotions(offer: PromotionOffer, choice: PromotionChoice): Promotion[] | undefined {
  const chosen = chosenPromotions(offer, choice)
  return choice.promotions || chosen.length ? chosen : undefined
}

/** What the chosen ones change, in cents. The server has reckoned its proposal; `reckon` does it for a choice. */
export function promotionMoney(
  offer: PromotionOffer,
  choice: PromotionChoice,
  reckon: (promotion: Promotion) => number,
): number {
  const chosen = chosenPromotions(offer, choice)
  if (!choice.promotions) return chosen.length ? cents(offer.cuxiao_money) : 0
  return chosen.reduce((sum, promotion) => sum + reckon(promotion), 0)
}
