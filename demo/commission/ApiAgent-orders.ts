/*
 * Lists the orders of a member's team as commission rows, in one of two shapes. Both endpoints
 * turn the requested state into a tab key, let rowsOf filter and map the orders, and have answerOf
 * add the totals. The second one rewrites the status of finished rows, so filtering must come
 * first.
 */
import { pageOf, type Ask, type Fields } from '../ask'
import { broughtBy } from '../orders/promises'
import { teamOrders } from './team'

/** The tabs by what a shop order in them is. */
const tabs: Record<string, (order: Fields) => boolean> = {
  0: () => true,
  1: ({ status }) => status === 0,
  2: ({ status }) => status === 1 || status === 2,
  3: ({ status }) => status === 3,
  // Without a refund, Number(undefined) is NaN and the test fails.
  5: ({ refund_money }) => Number(refund_money) > 0,
}

function rowsOf(ask: Ask, tab: string) {
  // An unknown tab has no test, so the list is empty.
  const found = teamOrders(ask).filter(({ order }) => tabs[tab]?.(order))
  // Here place counts within the tab, not the team: dannum is 1, 0, 0, 2, 0, 0, 3. Each order
  // needs at least one entry in prolist.
  return found.map(({ mate, order }, place) => ({
    headimg: mate.member.headimg,
    nickname: mate.member.nickname,
    ordernum: order.ordernum,
    dengji: '一级',
    dannum: place % 3 ? 0 : place / 3 + 1,
    pic: order.prolist[0].pic,
    name: order.prolist[0].name,
    createtime: order.createtime,
    num: order.prolist.reduce((sum, { num }) => sum + num, 0),
    totalprice: order.totalprice,
    commission: broughtBy(order, 'commission').toFixed(2),
    status: order.status,
    refund_money: order.refund_money ?? 0,
    order_info: {
      id: order.id,
      express_com: order.express_com ?? '',
      express_no: order.express_no ?? '',
      express_type: 'express',
      express_content: order.express_content ?? '',
    } as Fields | undefined,
  }))
}

function answerOf(rows: ReturnType<typeof rowsOf>, ask: Ask) {
  const sum = rows.reduce((all, { commission }) => all + Number(commission), 0)
  return { status: 1, datalist: pageOf(rows, ask), count: rows.length, commissionyj: sum.toFixed(2) }
}

export function agorder(ask: Ask) {
  const rows = rowsOf(ask, String(ask.data.st ?? 0))
  return { ...answerOf(rows, ask), wallet_name: { yue: '金额', yongjin: '奖励金' } }
}

/** The same orders, as if they came from a shop inside WeChat. */
export function agorder_wxchannels(ask: Ask) {
  // A state without a counterpart is used as it stands, so 200 finds no tab and a missing one
  // shows everything.
  const tab = { 10: '1', 20: '2', 100: '3' }[Number(ask.data.st)] ?? String(ask.data.st ?? 0)
  // Indexed by the shop status: 0 becomes 10, 3 becomes 100.
  const states = [10, 20, 21, 100, 200]
  const rows = rowsOf(ask, tab).map((row) => ({
    ...row,
    status: states[row.status] ?? 20,
    order_info: undefined,
  }))
  return answerOf(rows, ask)
}
