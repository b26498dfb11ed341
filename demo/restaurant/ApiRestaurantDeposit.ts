import type { StoredItemRecord } from '@/records/stored-item'
import { memberOf, pageOf, refuse, type Ask, type Endpoint } from '../ask'
import { sellerOf } from '../merchants/merchants'
import { ofMember } from '../records'

type Item = StoredItemRecord & { id: number; bid: number; num: number; status: number }

const now = () => Math.round(Date.now() / 1000)
const daysAgo = (days: number) => now() - days * 86_400

const items = ofMember<Item>(() =>
  [
    { name: '十年陈酿黄酒', pic: '/upload/bottle.svg', num: 6, status: 1, days: 12 },
    { name: '自带紫砂茶壶', pic: '/upload/teapot.svg', num: 1, status: 4, days: 200 },
  ].map(({ days, ...item }) => ({
    ...item,
    bid: 4,
    message: '放在吧台后面的酒柜',
    createtime: daysAgo(days),
    log: [{ createtime: daysAgo(days), remark: '存入', num: item.num }],
  })),
)

const itemsAt = (ask: Ask) => items.of(ask).rows.filter(({ bid }) => bid === (Number(ask.data.bid) || 0))

export function orderdetail(ask: Ask) {
  return { status: 1, datalist: pageOf(itemsAt(ask), ask) }
}

export function orderlog(ask: Ask) {
  const item = items.of(ask).find(ask.data.id, '寄存记录不存在')
  // By the time that its owner looks at it the staff have put it away.
  if (item.status === 0) item.status = 1
  const { name, logo } = sellerOf(item.bid)
  return { status: 1, data: { ...item, binfo: { name, logo } } }
}

export const add: Endpoint = {
  get(ask) {
    const { nickname, tel } = memberOf(ask)
    return { status: 1, linkman: nickname, tel }
  },
  post(ask) {
    const { bid, name, num, pic, message } = ask.data
    const log = [{ createtime: now(), remark: '存入', num }]
    items.of(ask).add({ bid: Number(bid), name, num, pic, message, createtime: now(), status: 0, log })
    return { status: 1, msg: '提交成功，请等待审核' }
  },
}

/** Item 0 stands for all. */
export function takeout(ask: Ask) {
  const { orderid, numbers } = ask.data
  const stored = itemsAt(ask).filter(({ status }) => status === 1)
  if (Number(orderid) === 0) stored.forEach((item) => take(item, item.num))
  else take(stored.find(({ id }) => id === Number(orderid)) ?? refuse('该物品不能取出'), Number(numbers))
  return { status: 1, msg: '取出成功' }
}

function take(item: Item, count: number) {
  if (!(Number.isInteger(count) && count > 0)) refuse('请输入正确的数量')
  if (count > item.num) refuse(`最多可取出 ${item.num} 件`)
  item.num -= count
  if (!item.num) item.status = 2
  item.log!.unshift({ createtime: now(), remark: '取出', num: count })
}
