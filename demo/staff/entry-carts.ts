/*
 * Keeps the carts that staff fill while entering orders or incoming stock, in a map that lives as
 * long as the process. A line holds just a spec id and a count; price, name and stock are looked
 * up each time a cart is shown or summed, so changes to the goods show at once.
 */
import { refuse, type Ask } from '../ask'
import { specWith } from '../goods/specs'
import { ofAll, type Records } from '../records'
import { fromCents } from '../texts'
import { namedMember } from './known-members'
import { isTheirs, staffOf } from './staff'

interface EntryLine {
  id: number
  ggid: number
  num: number
}

/** What the staff of each merchant have put together, by whom it is for: a member, or their own store's stock. */
const carts = new Map<string, Records<EntryLine>>()

export function entryCart(ask: Ask): Records<EntryLine> {
  const { mid } = ask.data
  const { bid, un } = staffOf(ask, 'order')
  // Member 12 at merchant 4 has the key "4 12", while without a member the login name is used, as
  // in "4 noodles". Naming a member also refuses one whom the staff don't know.
  const owner = `${bid} ${Number(mid) ? namedMember(ask, mid).id : un}`
  if (!carts.has(owner)) carts.set(owner, ofAll<EntryLine>())
  return carts.get(owner)!
}

export function changeCart(ask: Ask) {
  const own = staffOf(ask, 'order')
  const { ggid, num } = ask.data
  const spec = specWith(ggid) ?? refuse('商品规格不存在')
  if (!isTheirs(own, spec.good)) refuse('只能选择本店的商品')
  const cart = entryCart(ask)
  const known = cart.rows.find((line) => line.ggid === spec.id)
  // num is a change, not a total: with 3 in the cart, -1 leaves 2 and -3 removes the line.
  const wanted = (known?.num ?? 0) + Number(num)
  if (!Number.isInteger(wanted)) refuse('商品数量不正确')
  // Stock limits what a member can buy, but not the staff's own cart, whose goods are still coming
  // in.
  if (Number(ask.data.mid) && wanted > spec.stock) refuse('库存不足')
  if (!known && wanted > 0) cart.add({ ggid: spec.id, num: wanted })
  else if (known && wanted > 0) known.num = wanted
  else if (known) cart.remove(known.id)
}

export const shownLines = (cart: Records<EntryLine>) =>
  cart.rows.toReversed().map(({ id, ggid, num }) => {
    const { good, name, price, stock } = specWith(ggid)!
    return {
      id,
      num,
      product: { id: good.id, name: good.name, pic: `/upload/${good.pic}` },
      guige: {
        id: ggid,
        proid: good.id,
        name: name || '默认规格',
        pic: '',
        sell_price: price.toFixed(2),
        stock,
      },
    }
  })

export const sumOf = (cart: Records<EntryLine>) =>
  fromCents(cart.rows.reduce((sum, { ggid, num }) => sum + Math.round(specWith(ggid)!.price * 100) * num, 0))
