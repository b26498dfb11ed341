/*
 * Shows staff the queue places of their own merchant and lets them take one out or move it to
 * another number. Both changes go through placeIn, which searches only among places the asker may
 * see and refuses those that no longer wait, so a place of another merchant looks as if it didn't
 * exist.
 */
import { pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { allPlaces, moveTo, numberOf, type Place } from '../wallets/queue-places'
import { isTheirs, staffOf } from './staff'

function placesFor(ask: Ask) {
  const own = staffOf(ask, 'product')
  return allPlaces().filter(([, place]) => isTheirs(own, place))
}

/** One that still waits. */
function placeIn(ask: Ask) {
  const [, place] =
    placesFor(ask).find(([, { id }]) => id === Number(ask.data.id)) ?? refuse('排队记录不存在')
  // Status 0 means waiting; a nonzero one, such as the 2 set by quit_queue, ends it.
  return place.status ? refuse('该订单已不在排队') : place
}

export function index(ask: Ask): AnswerOf<'ApiAdminQueueFree/index'> {
  const { status, keyword = '' } = ask.data
  const namesIn = ([{ nickname, tel }, { bid, ordernum }]: [Member, Place]) =>
    [ordernum, nickname, tel, sellerOf(bid).name].join(' ')
  // Grouped by merchant first, because numbers are counted within one merchant's queue and the
  // operator sees several queues at once. A request without a status matches nothing, as undefined
  // becomes NaN.
  const found = placesFor(ask)
    .filter((held) => held[1].status === Number(status) && namesIn(held).includes(keyword))
    .sort(([, a], [, b]) => a.bid - b.bid || numberOf(a) - numberOf(b))
  const datalist = pageOf(found, ask).map(([{ id: mid, nickname, tel }, place]) => {
    const { id, bid, ordernum, money, given, status, createtime } = place
    const no = numberOf(place)
    return {
      id,
      status,
      mid,
      nickname,
      tel,
      ordernum,
      bname: sellerOf(bid).name,
      money: money.toFixed(2),
      money_give: given.toFixed(2),
      createtimeFormat: createtime,
      ...(status
        ? { statusLabel: '已完成' }
        : { statusLabel: '排队中', queue_no: no, queue_noLabel: `第${no}位`, show_changeno: true }),
    }
  })
  return { status: 1, datalist }
}

export function quit_queue(ask: Ask) {
  placeIn(ask).status = 2
  return { status: 1, msg: '已退出排队' }
}

export function changeno(ask: Ask) {
  const no = Number(ask.data.no)
  // Numbers start at 1; an empty or missing value becomes 0 or NaN and is refused as well.
  if (!(Number.isInteger(no) && no > 0)) refuse('请输入正确的排队号')
  moveTo(placeIn(ask), no)
  return { status: 1, msg: '修改成功' }
}
