/*
 * Keeps the things that members leave with a merchant. An item comes in with status 0, moves to 1
 * when its owner opens it in `orderlog`, and can be taken out only with status 1. Each lookup
 * starts from the asking member's own items, so an id of somebody else's isn't found.
 */
import { memberOf, oneOf, pageOf, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { sellerOf } from '../merchants/merchants'
import { items, take } from './stored-items'
import { now } from '../texts'

/**
 * A missing or unreadable `bid` counts as 0, since NaN would equal nothing.
 */
const itemsAt = (ask: Ask) => items.of(ask).rows.filter(({ bid }) => bid === (Number(ask.data.bid) || 0))

export function orderdetail(ask: Ask): AnswerOf<'ApiRestaurantDeposit/orderdetail'> {
  return { status: 1, datalist: pageOf(itemsAt(ask), ask) }
}

export function orderlog(ask: Ask): AnswerOf<'ApiRestaurantDeposit/orderlog'> {
  const item = items.of(ask).find(ask.data.id, '寄存记录不存在')
  // By the time that its owner looks at it the demo's staff have put it away.
  if (item.status === 0 && !item.handled) item.status = 1
  const { name, logo } = sellerOf(item.bid)
  return { status: 1, data: { ...item, binfo: { name, logo } } }
}

export const add: Endpoint = {
  get(ask): AnswerOf<'ApiRestaurantDeposit/add'> {
    const { nickname, tel } = memberOf(ask)
    return { status: 1, linkman: nickname, tel }
  },
  post(ask) {
    const { bid, name, num, pic, message, linkman, tel } = ask.data
    // The log begins with the whole amount that was brought in.
    const log = [{ createtime: now(), remark: '存入', num }]
    const item = { bid: Number(bid), name, num, pic, message, linkman, tel }
    items.of(ask).add({ ...item, createtime: now(), status: 0, log })
    return { status: 1, msg: '提交成功，请等待审核' }
  },
}

/** Item 0 stands for all. */
export function takeout(ask: Ask) {
  const { orderid, numbers } = ask.data
  const stored = itemsAt(ask).filter(({ status }) => status === 1)
  // "All" means what is stored at the asked merchant: each item goes with its full `num`, and
  // `numbers` is ignored. For a single item `numbers` says how much of it goes.
  if (Number(orderid) === 0) stored.forEach((item) => take(item, item.num))
  else take(oneOf(stored, orderid, '该物品不能取出'), Number(numbers))
  return { status: 1, msg: '取出成功' }
}
