/*
 * Lets staff look through the things that guests have left at the restaurant, approve or turn down
 * each, and hand them out. Status 0 awaits the check, which leads to 1 or 3; only from 1 can
 * something be taken out.
 */
import { isAsked, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { memberWith } from '../members'
import { items, take } from '../restaurant/stored-items'
import { isTheirs, staffOf } from '../staff/staff'

function itemsFor(ask: Ask) {
  const own = staffOf(ask, 'restaurant')
  items.of(memberWith('13800000002'))
  return items.all
    .flatMap(({ rows }) => rows)
    .filter((item) => isTheirs(own, item))
    .sort((a, b) => Number(b.createtime) - Number(a.createtime))
}

/** From now on the demo leaves it to the staff. */
function itemIn(ask: Ask) {
  // `orderid` wins if both are sent; `id` counts only when it is missing.
  const id = Number(ask.data.orderid ?? ask.data.id)
  const found = itemsFor(ask).find((item) => item.id === id) ?? refuse('寄存记录不存在')
  // Marks the stored item itself, so even looking at its details hands it to the staff; `index`
  // marks nothing.
  return Object.assign(found, { handled: true })
}

export function index(ask: Ask): AnswerOf<'ApiAdminRestaurantDepositOrder/index'> {
  const found = itemsFor(ask).filter(({ name, linkman, tel, status }) =>
    isAsked(ask, status, `${name} ${linkman} ${tel}`),
  )
  return { status: 1, datalist: pageOf(found, ask) }
}

/**
 * The place of a word is the status it stands for, so the order must stay: status 1 reads 寄存中.
 */
const words = ['待审核', '寄存中', '已取走', '未通过', '已过期']

export function detail(ask: Ask): AnswerOf<'ApiAdminRestaurantDepositOrder/detail'> {
  const item = itemIn(ask)
  return { status: 1, info: { ...item, statusLabel: words[item.status] } }
}

export function check(ask: Ask) {
  const item = itemIn(ask)
  if (item.status !== 0) refuse('该寄存已审核')
  // Whatever isn't 'access' turns the item down. Both results differ from 0, so a second check is
  // refused.
  item.status = ask.data.type === 'access' ? 1 : 3
  return { status: 1, msg: item.status === 1 ? '已通过审核' : '已驳回' }
}

export function takeout(ask: Ask) {
  const item = itemIn(ask)
  if (item.status !== 1) refuse('该物品不能取出')
  take(item, Number(ask.data.numbers))
  return { status: 1, msg: '取出成功' }
}
