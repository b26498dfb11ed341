import { refuse, type Ask } from '../ask'
import { sellerOf } from '../merchants/merchants'
import { specWith } from '../goods/specs'
import { giftCart } from './cart'
import { chooseGift, giftDetail } from './gifts'

const linesOf = (ask: Ask) =>
  giftCart
    .of(ask)
    .rows.map((line) => ({ ...line, spec: specWith(line.ggid)!, bid: specWith(line.ggid)!.good.bid }))

export function cart(ask: Ask) {
  const lines = linesOf(ask)
  const bids = [...new Set(lines.map(({ bid }) => bid))]
  return {
    status: 1,
    cartlist: bids.map((bid) => ({
      bid,
      checked: true,
      binfo: sellerOf(bid),
      prolist: lines
        .filter((line) => line.bid === bid)
        .map(({ id, num, spec }) => {
          const { product, guigelist } = giftDetail(spec.good)
          return { id, num, checked: true, product, guige: guigelist[spec.ks] }
        }),
    })),
  }
}

export function addcart(ask: Ask) {
  const { proid, ggid, num } = ask.data
  const cart = giftCart.of(ask)
  const { spec } = chooseGift(proid, ggid, num)
  const known = cart.rows.find((line) => line.ggid === spec.id)
  const all = (known?.num ?? 0) + Number(num)
  if (all > spec.stock) refuse('库存不足')
  if (known) known.num = all
  else cart.add({ ggid: spec.id, num: all })
  return { status: 1, msg: '添加成功' }
}

export function cartChangenum(ask: Ask) {
  const line = giftCart.of(ask).find(ask.data.id, '商品已不在购物车')
  const num = Number(ask.data.num)
  const { stock } = specWith(line.ggid)!
  if (!(num >= 1)) refuse('最小数量为1')
  line.num = Math.min(num, stock)
  return num > stock ? { status: 2, num: stock, msg: '库存不足' } : { status: 1 }
}

/** One line, or all of a merchant. */
export function cartdelete(ask: Ask) {
  const { id, bid } = ask.data
  const gone = linesOf(ask).filter((line) =>
    id === undefined ? line.bid === Number(bid) : line.id === Number(id),
  )
  for (const line of gone) giftCart.of(ask).remove(line.id)
  return { status: 1, msg: '移除成功' }
}
