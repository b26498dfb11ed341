import type { Fields } from '../ask'
import { levels } from '../member/levels'
import { fromCents } from '../texts'
import type { Good } from './goods'

/** Goods that tell what the members of a level pay, by id. At the checkout their discount is taken off. */
const reduced = [17, 42]

export const hasMemberPrice = ({ id }: Pick<Good, 'id'>) => reduced.includes(id)

/** Beside the price for everybody. */
export function memberPrice(good: Good): Fields {
  if (!hasMemberPrice(good)) return {}
  const { name, percent } = levels.find(({ id }) => id === 2)!
  const price = fromCents(good.price * (100 - percent))
  return {
    price_show_type: '2',
    is_vip: '0',
    lvprice: 1,
    level_name: name,
    level_name_show: name,
    sell_price_origin: price,
    vip_price: price,
  }
}
