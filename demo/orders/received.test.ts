/*
 * Takes a friend's order from registration by invitation through dispatch and receipt to a review,
 * and checks the codes on their own. `invited` registers the friend and stores a paid order; the
 * tests then act as staff and buyer through the endpoints. What arrives in the funds and on the
 * product page is measured against values read beforehand.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { asking } from '../ask-for-test'
import { product } from '../goods/ApiShop-product'
import { specWith } from '../goods/specs'
import { sendCode } from '../login/accounts'
import { regsub } from '../login/ApiIndex-reg'
import { invitationOf, memberWith } from '../members'
import { sendExpress } from '../staff/ApiAdminOrder'
import { timeText } from '../texts'
import { detail, orderCollect } from './ApiOrder'
import { comment } from './ApiOrder-after'
import { lineOf, newOrder } from './order'
import { orders } from './orders'

afterEach(() => void vi.useRealTimers())

const staff = asking('13900000001', 'admin')

/** Somebody registers with an invitation code, and two mugs have been paid for. */
function invited(tel: string, yqcode: string) {
  const session = { id: tel }
  const data = { tel, pwd: 'secret', smscode: sendCode(tel), yqcode }
  regsub({ data, posted: data, session, root: '' })
  const prolist = [lineOf(specWith(101)!, 2)]
  const paid = { status: 1, paytypeid: 1, paytype: '余额支付', paytime: timeText() }
  // Added after the registration, so its createtime isn't before the buyer joined: keepPromises
  // gives the inviter nothing for older orders. `paid` comes last to replace the status 0 of
  // newOrder.
  const order = orders
    .of(memberWith(tel))
    .add({ ...newOrder({ bid: 0, prolist, totalprice: '78.00' }), ...paid })
  return { friend: asking(tel), order }
}

test('a parcel arrives, and brings what the page of its product has promised', () => {
  vi.useFakeTimers()
  const inviter = memberWith('13100000041')
  const { friend, order } = invited('13100000042', invitationOf(inviter))
  const [{ id: ogid }] = order.prolist
  // A function, as the page is read again after the review. Spec 101 has to belong to product 1
  // for the promises to match.
  const page = () => product(friend({ id: 1 }))
  const { givescore, commission } = page().product
  const { commentcount } = page()

  sendExpress(staff({ orderid: order.id, express_com: '青鸟速递', express_no: 'QN1' }))
  const canCollect = () => detail(friend({ id: order.id })).detail.can_collect
  expect(canCollect()).toBe(0)
  // The last of the four trace entries is due 60 seconds after dispatch, three steps of 20, so 90
  // are enough.
  vi.advanceTimersByTime(90_000)
  expect(canCollect()).toBe(1)
  const { funds } = memberWith('13100000042')
  // Copied as numbers, because both funds objects are read again once the order is collected.
  const before = [funds.score, inviter.funds.commission]
  orderCollect(friend({ orderid: order.id }))
  expect(funds.score).toBe(before[0] + 2 * Number(givescore))
  expect(inviter.funds.commission).toBeCloseTo(before[1] + 2 * Number(commission))

  comment.post(friend({ ogid, score: 5, content: '不烫手' }))
  expect(page()).toMatchObject({
    commentcount: Number(commentcount) + 1,
    commentlist: [{ content: '不烫手' }],
  })
})

test('both forms of an invitation code are taken', () => {
  const inviter = memberWith('13100000043')
  // The place in the list, 0 or 1, ends the phone number, so each code registers a new member.
  for (const [place, code] of [invitationOf(inviter), `XM${inviter.id}`].entries()) {
    const tel = `1310000005${place}`
    invited(tel, code)
    expect(memberWith(tel).inviter).toBe(inviter)
  }
})
