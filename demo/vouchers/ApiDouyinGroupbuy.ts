/*
 * Exchanges group-buying codes for goods that are fetched at a store. checkcode shows which
 * product a code stands for, and buy first displays and then places the order, with chosen
 * checking codes and specs afresh both times. Codes count as used only after post has accepted the
 * whole request.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { specsOf, specWith } from '../goods/specs'
import { goods } from '../goods/goods'
import { stores } from '../merchants/stores'
import { lineOf, newOrder } from '../orders/order'
import { orders } from '../orders/orders'
import { fromCents } from '../texts'

/** Any code of eight digits is a voucher; its last one tells for which of these products. */
const offered = goods.filter(({ bid }) => bid === 0).slice(0, 10)
/**
 * Shared by all members and held in memory, so used codes are forgotten when the process restarts.
 */
const redeemed = new Set<string>()

/**
 * A missing or unknown mendian_id falls back to the first store.
 */
const storeOf = ({ data }: Ask) => stores.find(({ id }) => id === Number(data.mendian_id)) ?? stores[0]

export function index(ask: Ask): AnswerOf<'ApiDouyinGroupbuy/index'> {
  memberOf(ask)
  return { status: 1, mendian: storeOf(ask), mendian_tip: '', bid: 0, step: '', copyright: '' }
}

export function selmendian(ask: Ask): AnswerOf<'ApiDouyinGroupbuy/selmendian'> {
  const own = stores.filter(({ bid }) => !bid)
  return { status: 1, datalist: pageOf(own, ask) }
}

/**
 * The last digit picks the product, wrapping round when fewer than ten are offered: with four, a
 * code ending in 6 gives 6 % 4 = 2, the third product.
 */
function goodFor(code: string) {
  if (!/^\d{8}$/.test(code)) refuse('券码不存在，请核对后重新输入')
  if (redeemed.has(code)) refuse('该券已经使用')
  return offered[Number(code.at(-1)) % offered.length]
}

export function checkcode({ data }: Ask) {
  const good = goodFor(String(data.code))
  const specs = specsOf(good)
  // A product with a single spec comes back with that spec already chosen; otherwise ggid 0 says
  // that none is chosen yet.
  const only = specs.length === 1 ? { ggid: specs[0].id, ggname: specs[0].name || '默认规格' } : { ggid: 0 }
  return { status: 1, products: [{ id: good.id, name: good.name, ...only, ggpricetype: 0, num: 1 }] }
}

/** The chosen specs, each for its voucher. */
function chosen({ data }: Ask) {
  const wanted = String(data.codes).split(',').map(goodFor)
  return String(data.prodata)
    .split('-')
    .map((line, place) => {
      // The spec id is the second part of a line, and the line's place pairs it with the code at
      // the same place. A line beyond the last code has no product to match and is refused.
      const spec = specWith(line.split(',')[1])
      if (!spec || spec.good.id !== wanted[place]?.id) refuse('券与商品不符')
      return spec
    })
}

export const buy: Endpoint = {
  get(ask): AnswerOf<'ApiDouyinGroupbuy/buy'> {
    const products = chosen(ask).map(({ id, name, good }) => ({
      id: good.id,
      name: good.name,
      ggid: id,
      ggname: name || '默认规格',
      num: 1,
    }))
    return { status: 1, products, mendian: storeOf(ask) }
  },
  post(ask) {
    const member = memberOf(ask)
    // Must run before the codes are marked, so that a refused request leaves them usable.
    const prolist = chosen(ask).map((spec) => lineOf(spec, 1))
    for (const code of String(ask.data.codes).split(',')) redeemed.add(code)
    const free = {
      totalprice: fromCents(0),
      product_price: fromCents(0),
      freight_type: 1,
      mdid: storeOf(ask).id,
    }
    orders.of(member).add({ ...newOrder({ bid: 0, prolist, ...free }), status: 1, paytype: '团购券' })
    return { status: 1, msg: '兑换成功，请到门店取货' }
  },
}
