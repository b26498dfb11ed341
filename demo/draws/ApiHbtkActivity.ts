/*
 * Answers a list and a detail view from two fixed orders, which are the same for whichever member
 * asks. Both endpoints call memberOf first and then send their rows through `shown`, which adds
 * the derived fields.
 */
import { isAsked, memberOf, oneOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { staffCode } from '../drawings/qr'
import { inDays, timeText } from '../texts'

const orders = [
  { id: 1, name: '邀三位好友，送手作茶杯', pic: '/upload/mug.svg', price: 0, status: 1, yqnum: 3 },
  { id: 2, name: '邀一位好友，一元换购坚果', pic: '/upload/nuts.svg', price: 1, status: 2, yqnum: 1 },
]

/**
 * Order 2, for example, gets the number HB2026000002, a time two days back and, with `yqnum` 1, a
 * single picture, avatar-1.
 */
const shown = (order: (typeof orders)[number]) => ({
  ...order,
  ordernum: `HB2026${String(order.id).padStart(6, '0')}`,
  createtime: timeText(inDays(-order.id)),
  yqlist: Array.from({ length: order.yqnum }, (_, place) => ({
    headimg: `/upload/avatar-${place + 1}.svg`,
  })),
  hexiao_qr: staffCode('hbtk', order.id),
})

export function orderlist(ask: Ask): AnswerOf<'ApiHbtkActivity/orderlist'> {
  memberOf(ask)
  // Filtering comes before paging, so pages are cut from matching orders alone.
  const found = orders.filter(({ name, status }) => isAsked(ask, status, name))
  return { status: 1, datalist: pageOf(found, ask).map(shown) }
}

export function orderdetail(ask: Ask): AnswerOf<'ApiHbtkActivity/orderdetail'> {
  memberOf(ask)
  const found = oneOf(orders, ask.data.id, '记录不存在')
  return { status: 1, detail: shown(found) }
}
