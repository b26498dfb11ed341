/*
 * Sells bundles of goods, or single things out of them, and hands them out piece by piece.
 * `chosen` turns a request into the fields of an order for both the preview in `buy` and the
 * placing in `createOrder`, so the two agree on the price. `getproducthxqr` then notes on the
 * order which line's code was shown, and `handOut` reads that note to count one piece, finishing
 * the order when no piece is left.
 */
import { memberOf, oneOf, pageOf, refuse, type Ask, type Fields } from '../ask'
import { staffCode } from '../drawings/qr'
import { goodWith } from '../goods/product'
import { sellerOf } from '../merchants/merchants'
import { stores } from '../merchants/stores'
import { lineOrders, lineOrdersOf, type LineOrder } from '../orders/line-orders'
import { fromCents, timeText } from '../texts'

interface GiftBag {
  id: number
  bid: number
  name: string
  pic: string
  price: number
  sales: number
  shortdesc: string
  /** What is in it: a good and how many of it. */
  goods: [proid: number, num: number][]
}

const bags: GiftBag[] = [
  {
    id: 1,
    bid: 0,
    name: '乔迁新居礼包：给刚搬进新家、还什么都没来得及添置的朋友',
    pic: '/upload/lamp.svg',
    price: 168,
    sales: 86,
    shortdesc: '台灯、毛巾和香薰，到店一次领齐或分次领取',
    goods: [
      [6, 1],
      [10, 2],
      [7, 1],
    ],
  },
  {
    id: 2,
    bid: 1,
    name: '下午茶礼包',
    pic: '/upload/cake.svg',
    price: 88,
    sales: 213,
    shortdesc: '桂花糕配坚果',
    goods: [
      [24, 1],
      [20, 1],
    ],
  },
]

const { endpoints, place } = lineOrders({
  name: 'giftbag',
  folder: '/pagesA/giftbag',
  // The sample is in the state in which `handOut` leaves a finished order. It has to be a function
  // that is called later, because `handedOver` is a const further down and has no value yet while
  // `lineOrders` runs.
  samples: () => [{ ...orderOf(bags[1]), status: 3, prolist: itemsOf(bags[1]).map(handedOver) }],
  next: handOut,
})
export const { orderlist, orderdetail, closeOrder, delOrder } = endpoints

const bagWith = (id: unknown) => oneOf(bags, id, '礼包不存在或已下架')

function itemsOf({ id, goods }: GiftBag): Fields[] {
  return goods.map(([proid, num]) => {
    const { bid, name, pic, price } = goodWith(proid)!
    // The line's id joins bag and good: good 10 in bag 1 is 110, good 24 in bag 2 is 224. That
    // tells bags apart only while the ids of goods stay below 100.
    const item = {
      id: id * 100 + proid,
      proid,
      bid,
      name,
      pic: `/upload/${pic}`,
      sell_price: price.toFixed(2),
    }
    // `num` is how many pieces the line has and `hexiao_num` how many of them are handed out; the
    // second must not pass the first.
    return { ...item, num, hexiao_num: 0, hexiao_code: `L${id}${proid}` }
  })
}

const handedOver = (item: Fields) => ({ ...item, hexiao_num: item.num, hexiao_code: '' })

/**
 * The defaults describe the whole bag at its own price, not the sum of its goods: bag 1 has 1 + 2
 * + 1 = 4 pieces for 168. Rounding gives `fromCents` whole cents, as a price such as 19.9 times
 * 100 comes out slightly below 1990.
 */
function orderOf(bag: GiftBag, prolist = itemsOf(bag), price = bag.price) {
  return {
    bid: bag.bid,
    gbid: bag.id,
    proname: bag.name,
    prolist,
    totalnum: prolist.reduce((sum, { num }) => sum + num, 0),
    totalprice: fromCents(Math.round(price * 100)),
    freight_type: 1,
    mdid: stores.find(({ bid }) => bid === bag.bid)?.id,
  }
}

/** The staff scan the code that its owner has shown last: of one piece, or of all that is left. */
function handOut(order: LineOrder) {
  // A finished order has status 3, so another scan of it changes nothing.
  if (order.status !== 1) return
  const shown = order.prolist.find(({ id }: Fields) => id === order.shown)
  if (shown) shown.hexiao_num += 1
  // Each showing counts for one piece only. Line ids begin above 100, so 0 matches no line.
  order.shown = 0
  // After the lamp of bag 1 is counted, three pieces are left and the order stays open. When no
  // line was shown, this is passed over and the whole rest is handed out at once.
  if (shown && order.prolist.some(({ num, hexiao_num }: Fields) => hexiao_num < num)) return
  Object.assign(order, { status: 3, collect_time: timeText(), prolist: order.prolist.map(handedOver) })
}

const rowOf = ({ price, goods: _, ...bag }: GiftBag) => ({ ...bag, sell_price: price.toFixed(2) })

export function index(ask: Ask) {
  return { status: 1, datalist: pageOf(bags.map(rowOf), ask) }
}

export function list(ask: Ask) {
  const bag = bagWith(ask.data.gbid)
  // The page gets the good's id in place of the line's, 6 instead of 106, since `detail` looks
  // goods up by their own id.
  const items = itemsOf(bag).map(({ proid, ...item }) => ({ ...item, id: proid }))
  return { status: 1, giftbag: rowOf(bag), datalist: pageOf(items, ask) }
}

export function detail({ data }: Ask) {
  const good = goodWith(data.id) ?? refuse('商品不存在')
  const { id, bid, name, sellpoint, price, pic, detail: texts } = good
  return {
    status: 1,
    product: {
      id,
      bid,
      name,
      shortdesc: sellpoint,
      sell_price: price.toFixed(2),
      pic: `/upload/${pic}`,
      pics: [`/upload/${pic}`],
      detail: texts.map((text) => `<p>${text}</p>`).join(''),
    },
  }
}

/** A whole bag, or one thing of any of them at its own price. */
function chosen({ data }: Ask) {
  // A bag's id goes before a good's id when both are sent.
  if (Number(data.gbid)) return orderOf(bagWith(data.gbid))
  // A good that is in several bags is sold out of the first one, which also decides the merchant
  // and the store of the order.
  const bag = bags.find(({ goods }) => goods.some(([proid]) => proid === Number(data.proid)))
  const item = bag && itemsOf(bag).find(({ proid }) => proid === Number(data.proid))
  if (!bag || !item) return refuse('请选择礼包')
  return orderOf(bag, [{ ...item, num: 1 }], Number(item.sell_price))
}

export function buy(ask: Ask) {
  memberOf(ask)
  const { bid, prolist, totalprice } = chosen(ask)
  // Piece by piece.
  const prodata = prolist.flatMap((item) => Array.from({ length: item.num }, () => item))
  return { status: 1, business: sellerOf(bid), prodata, product_price: totalprice, totalprice }
}

export function createOrder(ask: Ask) {
  return { status: 1, payorderid: place(memberOf(ask), chosen(ask)) }
}

export function getproducthxqr(ask: Ask) {
  const { hxogid, hxnum } = ask.data
  // Two orders of the same bag have the same line ids, so the status has to match too, and the
  // first order that fits is taken.
  const isIn = ({ status, prolist }: LineOrder) =>
    [1, 2].includes(status) && prolist.some(({ id }: Fields) => id === Number(hxogid))
  const order = lineOrdersOf(ask, 'giftbag').find(isIn) ?? refuse('请选择要核销的商品')
  // This stays on the order until `handOut` reads it; showing another line's code before the scan
  // replaces it.
  order.shown = Number(hxogid)
  const code = order.prolist.find(({ id }: Fields) => id === order.shown).hexiao_code
  return {
    status: 1,
    hexiao_qr: staffCode('gift_bag_goods', code, hxnum),
  }
}
