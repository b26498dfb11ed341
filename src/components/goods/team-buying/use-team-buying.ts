import { isSet, thisPage } from '@/app'
import { openBuydialog } from '@/components/goods/buydialog/open-buydialog'
import type { ProductDetail, SpecRecord } from '@/records/product'
import { referrerKey, type TeamLine } from './team-lines'

/** Chooses spec and quantity, then opens the checkout: to buy alone (1), to lead a new team (2) or to join one (3). */
export function useTeamBuying(line: TeamLine) {
  const page = thisPage()
  /** Who has shared the page with the buyer. */
  const { pid } = page.opt

  return (offer: ProductDetail, btntype: 1 | 2 | 3, teamid?: number | string) => {
    const detail = btntype === 1 ? atMarketPrice(offer) : offer
    const query = { ...(isSet(teamid) && { teamid }), ...(pid && { [referrerKey[line]]: pid }) }
    return openBuydialog(page, { proid: detail.product.id, line, btntype, detail, query })
  }
}

/** Who buys alone pays the usual price. */
function atMarketPrice(detail: ProductDetail): ProductDetail {
  const alone = <T extends SpecRecord>(one: T): T => ({
    ...one,
    sell_price: one.market_price ?? one.sell_price,
  })
  const specs = Object.entries(detail.guigelist ?? {}).map(([ks, spec]) => [ks, alone(spec)])
  return { ...detail, product: alone(detail.product), guigelist: Object.fromEntries(specs) }
}
