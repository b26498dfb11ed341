/*
 * Lets staff list, switch, delete, create and edit the gifts of the points shop. `gifts` is the
 * shared state: an ordered list of ids, each with a flag for being off. What a gift looks like is
 * kept elsewhere, in the goods and in `giftSettings`. Changes end with `show`, which passes the
 * ids that aren't off to `offerGifts`; without that call the offers would keep the earlier list.
 * Existing gifts are reached through `giftsFor`, which leaves just those the staff member may
 * handle.
 */
import { offerGifts, offerRow, offerRows } from '../activities/offers'
import { oneOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { categoryRows, choice } from '../goods/catalogue'
import { onlyGifts, type Good } from '../goods/goods'
import { goodWith } from '../goods/product'
import { addGift, specsOf } from '../goods/specs'
import { giftSettings } from '../points-shop/gift-settings'
import { isTheirs, staffOf } from '../staff/staff'
import { fileOf } from '../texts'

/** All gifts, also those that members don't see now. */
const gifts = offerRows('scoreshop').map(({ id }) => ({ id: Number(id), isOff: false }))
const show = () => offerGifts(gifts.filter(({ isOff }) => !isOff).map(({ id }) => id))

function giftsFor(ask: Ask) {
  const own = staffOf(ask, 'product')
  return gifts.filter(({ id }) => isTheirs(own, goodWith(id)!))
}

const giftIn = (ask: Ask) => oneOf(giftsFor(ask), ask.data.id, '商品不存在')

/**
 * The stock is the sum over the specs; `good.stock` isn't read here.
 */
const stockOf = (good: Good) => specsOf(good).reduce((sum, { stock }) => sum + stock, 0)

function row({ id, isOff }: (typeof gifts)[number]): Fields {
  const good = goodWith(id)!
  return { ...offerRow('scoreshop', good), stock: stockOf(good), cid: good.cid, status: isOff ? 0 : 1 }
}

export function index(ask: Ask) {
  const { st = 'all', keyword = '' } = ask.data
  const found = giftsFor(ask)
    .map(row)
    .filter(({ name }) => name.includes(keyword))
  // The counts and the page use the same `found`, so the counts follow the keyword but not the
  // chosen `st`. That comes as text from a request and as a number from the line below, hence
  // `Number`.
  const under = (st: unknown) => found.filter(({ status }) => st === 'all' || status === Number(st))
  const [countall, count0, count1] = ['all', 0, 1].map((st) => under(st).length)
  return { status: 1, datalist: pageOf(under(st), ask), countall, count0, count1 }
}

export function setst(ask: Ask) {
  const gift = giftIn(ask)
  gift.isOff = Number(ask.data.st) === 0
  show()
  return { status: 1, msg: gift.isOff ? '已下架' : '已上架' }
}

export function del(ask: Ask) {
  // `giftIn` returns the very object held in `gifts`, since filtering copies no entries, and so
  // `indexOf` finds it. Just the entry is removed here, not the good.
  gifts.splice(gifts.indexOf(giftIn(ask)), 1)
  show()
  return { status: 1, msg: '删除成功' }
}

export const edit: Endpoint = {
  get(ask): AnswerOf<'ApiAdminScoreshopProduct/edit'> {
    const { bid } = staffOf(ask, 'product')
    const data = Number(ask.data.id) ? row(giftIn(ask)) : { status: 1 }
    return { status: 1, data, clist: categoryRows(bid).map(choice) }
  },
  post(ask) {
    const { bid } = staffOf(ask, 'product')
    const { id, name, cid, stock, status } = ask.data
    // Blank or non-numeric amounts become 0. One of the two may be 0, as with 500 points and no
    // money, but not both.
    const [score, money] = [ask.data.score_price, ask.data.money_price].map((amount) => Number(amount) || 0)
    if (!name) refuse('请输入商品名称')
    if (!score && !money) refuse('请输入所需积分或金额')
    const pic = fileOf(ask.data.pic)
    // With an id the gift must be one that the staff member may handle, or the request is refused;
    // without one a new gift is made below.
    let gift = Number(id) ? giftIn(ask) : undefined
    if (!gift) {
      // Also those that were deleted keep their ids.
      gift = { id: Math.max(1000, ...onlyGifts.map((one) => one.id)) + 1, isOff: false }
      const plain = { sellpoint: '', price: 0, market: 0, sales: 0, detail: [] }
      // The good has to be added first, because `goodWith` further down expects to find it under
      // the new id.
      addGift({ ...plain, id: gift.id, bid, cid: Number(cid), name, pic, stock: Number(stock) })
      gifts.unshift(gift)
    }
    const good = Object.assign(goodWith(gift.id)!, { cid: Number(cid) })
    const shown = `/upload/${pic}`
    // Name, price and pictures are saved as settings of the gift. On an existing good just `cid`
    // and the stock of its specs change.
    giftSettings.set(gift.id, {
      price: { score_price: score, money_price: money },
      shown: { name, pic: shown, pics: [shown] },
    })
    // An unchanged total leaves the specs alone, so saving a new name keeps their separate stocks.
    // Otherwise the total is split evenly and rounded down: 10 over three specs gives 3 each.
    if (stockOf(good) !== Number(stock)) {
      const specs = specsOf(good)
      for (const spec of specs) spec.stock = Math.floor(Number(stock) / specs.length)
    }
    gift.isOff = Number(status) === 0
    show()
    return { status: 1, msg: '保存成功' }
  },
}
