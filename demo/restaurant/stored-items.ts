/*
 * Keeps what members have stored at a restaurant, with a log of what went in and out, and lets
 * them take some of it out. Taking changes the item in place: its number, its log and, at the end,
 * its status.
 */
import type { StoredItemRecord } from '@/records/stored-item'
import { refuse } from '../ask'
import { ofMember } from '../records'
import { now } from '../texts'

type Item = StoredItemRecord & {
  id: number
  bid: number
  num: number
  status: number
  linkman: string
  tel: string
  /** Somebody at work in the back office looks after it. */
  handled?: boolean
}

/**
 * Counts in seconds: 12 days are 1,036,800.
 */
const daysAgo = (days: number) => now() - days * 86_400

export const items = ofMember<Item>(({ nickname, tel }) =>
  [
    { name: '十年陈酿黄酒', pic: '/upload/bottle.svg', num: 6, status: 1, days: 12 },
    { name: '自带紫砂茶壶', pic: '/upload/teapot.svg', num: 1, status: 4, days: 200 },
  ].map(({ days, ...item }) => ({
    ...item,
    bid: 4,
    linkman: nickname,
    tel,
    message: '放在吧台后面的酒柜',
    createtime: daysAgo(days),
    log: [{ createtime: daysAgo(days), remark: '存入', num: item.num }],
  })),
)

export function take(item: Item, count: number) {
  // Refuses 0, 1.5, NaN and also a number given as text, so callers convert first. Both checks
  // come before the first change, so a refusal leaves the item as it was.
  if (!(Number.isInteger(count) && count > 0)) refuse('请输入正确的数量')
  if (count > item.num) refuse(`最多可取出 ${item.num} 件`)
  item.num -= count
  // Taking 6 of 6 leaves none and sets status 2; taking 2 of 6 leaves the status alone.
  if (!item.num) item.status = 2
  item.log!.unshift({ createtime: now(), remark: '取出', num: count })
}
