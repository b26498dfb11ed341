import type { Fields } from '../ask'
import { levelDiscount, levels } from '../member/levels'
import type { Member } from '../members'
import { fromCents } from '../texts'
import type { Good } from './goods'

/** What the answer of a product page says beside the usual: of the product, and of the shop's settings. */
interface Mode {
  product?: Fields
  shopset?: Fields
  custom?: Fields
  page?: Fields
}

/** Goods whose pages are arranged otherwise, by id. */
const modes: Record<number, (good: Good, member?: Member) => Mode> = {
  // Coupons stand in a row, no tabs, and reviews come last.
  3: () => ({ page: { showtoptabbar: 0, commentposition: 1 }, shopset: { product_comment: 1 } }),
  // How it looks at home can be tried.
  6: () => ({ product: { diypics: 1 } }),
  // Where the customer is decides which store is shown.
  8: () => ({ page: { needlocation: 1 } }),
  12: (good, member) => ({ product: savedByGold(good, member) }),
  17: () => ({ product: { video: '/upload/film-tea.webm', video_type: 0, video_duration: '00:06' } }),
  // Specifications are chosen on the page itself.
  30: () => ({ custom: { product_guige_showtype: 1 }, shopset: { show_guigetype: 2 } }),
  // Customers earn by sharing it.
  40: () => ({ page: { showjiesheng: 1 }, product: { jiesheng_money: '15.00' } }),
  // Made to order: members collect what they will ask for together.
  45: () => ({ shopset: { show_purchase_order: 1 } }),
}

/** What a higher level would take off beside the member's own discount. */
function savedByGold({ price }: Good, member?: Member): Fields {
  const gold = levels.at(-1)!
  const percent = gold.percent - (member ? levelDiscount(member) : 0)
  return percent ? { upsavemoney: fromCents(price * percent), nextlevelname: gold.name } : {}
}

export function modeOf(good: Good, member?: Member): Mode {
  return modes[good.id]?.(good, member) ?? {}
}
