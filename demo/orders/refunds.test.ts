/*
 * Checks how refunds move money, points and order states, from the buyer's request to the staff's
 * answer. Endpoints are mixed with direct calls of settle, askRefund and accept, which set up a
 * payment or an approval without going through a page. Nothing is reset between the tests, so each
 * names buyers with phone numbers of their own. Where the starting point isn't fixed, a balance or
 * count is read first and compared afterwards.
 */
import { expect, test } from 'vitest'
import { Stop, type Endpoint, type Fields } from '../ask'
import { refund as askFlashSale } from '../activities/ApiSeckill'
import { asking } from '../ask-for-test'
import { createOrder } from '../checkout/ApiShop-buy'
import { memberWith } from '../members'
import { payBack } from '../payment/pay-back'
import { askToPay, payOrders, settle } from '../payment/pay-orders'
import { index } from '../staff/ApiAdminIndex-account'
import { refundpass, refundsFor } from '../staff/ApiAdminOrder-refunds'
import { weightOrderFahuo } from '../staff/ApiAdminOrder-weight'
import { hexiao } from '../store-centre/ApiMendianup-centre'
import { meantBy } from '../verification/meant'
import { allOrders } from './all-orders'
import { refund, refundExpress, refundinit } from './ApiOrder-refund'
import { lineOrdersOf } from './line-orders'
import { orders } from './orders'
import { accept, askRefund, refunds } from './refunds'

test('money goes back to whoever has paid it, and to the balance only what came from there', () => {
  const [buyer, friend] = ['13100000021', '13100000022'].map((tel) => memberWith(tel))
  // Each call pays a new order of 40.00 and gives 20 back. payBack is told the buyer, yet the
  // money has to reach whoever settled the payment.
  const pays = (payer = buyer, fromBalance = 0) => {
    const order = { id: 1, bid: 0, totalprice: '40.00' }
    settle(payOrders.find(askToPay(buyer, { orders: [order] })), payer, [2, '微信支付'], fromBalance)
    payBack(buyer, order, 20, '退款')
  }
  pays()
  expect(buyer.funds.money).toBe(500)
  pays(buyer, 10)
  // 500 less the 10 taken from the balance is 490. Half of the order goes back, so half of those
  // 10 does too: 495.
  expect(buyer.funds.money).toBe(495)
  pays(friend, 40)
  // The friend paid all 40 from the balance and gets 20 back, 500 - 40 + 20 = 480, while the
  // buyer's 495 stays as it was.
  expect([buyer.funds.money, friend.funds.money]).toEqual([495, 480])
})

test('a deposit is asked for first, and comes back together with the rest', () => {
  const buyer = asking('13100000026')
  const member = memberWith('13100000026')
  const bought = { bid: 0, prodata: '5,501,1' }
  const { payorderid } = createOrder(buyer({ buydata: [bought], addressid: '', isagree_pro: 1 }))
  const [order] = orders.of(member).rows.filter((one) => one.payorderid === payorderid)
  // One order has two payments: payorderid leads to the deposit and balance_pay_orderid to what is
  // due later.
  const [deposit, rest] = [payorderid, order.balance_pay_orderid].map((id) => payOrders.find(id))
  // The discount of the member's level is taken off the deposit.
  expect([deposit.money, rest.money]).toEqual([2304, 10240])
  settle(deposit, member, [2, '微信支付'])
  // Only what has really been paid can be asked back, so the unpaid rest doesn't count yet. Once
  // it is settled, the sum is 2304 + 10240 = 12544.
  expect(refundinit(buyer({ id: order.id })).detail.returnTotalprice).toBe(2304)
  settle(rest, member, [2, '微信支付'], 100)
  const { returnTotalprice } = refundinit(buyer({ id: order.id })).detail
  expect(returnTotalprice).toBe(12544)
  // A request is labelled '仅退款' unless `more` says otherwise, so a single accept pays at once. Of
  // the 12544 only 100 came from the balance, which brings it from 400 back to 500.
  accept(askRefund(member, order, [{ ...order.prolist[0], refund_num: 1 }], returnTotalprice, {}))
  expect(member.funds.money).toBe(500)
})

test('who was to pay on delivery calls the order off, and nobody speaks of money', () => {
  const buyer = asking('13100000027')
  const order = lineOrdersOf(buyer(), 'seckill').find(({ status }) => status === 1)!
  // Changes the stored order itself, so the endpoints that follow meet it as one to be paid on
  // delivery.
  Object.assign(order, { paytypeid: 4, paytype: '货到付款' })
  askFlashSale(buyer({ orderid: order.id, money: order.totalprice, reason: '不要了' }))
  const answer = refundpass(asking('13900000001', 'admin')({ type: 'seckill', orderid: order.id }))
  expect(answer.msg).toBe('订单已取消')
  // The request named the full price, but nothing had been paid, so the refunded amount ends at
  // zero.
  expect(order).toMatchObject({ status: 4, refund_status: 0, refund_money: '0.00' })
})

test('what balance and points had taken off comes back by the same share', () => {
  const buyer = memberWith('13100000025')
  const order = orders.of(buyer).rows.find(({ status, prolist }) => status === 1 && prolist[0].num > 1)!
  // These two reductions are written onto the order after it was made; its totalprice stays as it
  // is.
  Object.assign(order, { dec_money: '10.00', scoredk_money: '4.00' })
  const { money, score } = buyer.funds
  const half = Number(order.totalprice) / 2
  // The amount, not the number of units, sets the share: accept divides half the price by what was
  // paid and hands 0.5 to returnShare. askRefund doesn't compare the amount with the units;
  // chosenLines does that for requests that go through it.
  accept(askRefund(buyer, order, [{ ...order.prolist[0], refund_num: 1 }], half, {}))
  // The sample was paid from the balance.
  expect(buyer.funds.money).toBeCloseTo(money + half + 5)
  // Half of the 4.00 that points had paid for is 2.00, which returns as 200 points. In the same
  // way, half of dec_money is the 5 added to the balance above.
  expect(buyer.funds.score).toBe(score + 200)
})

test('what was picked too little is paid back once', () => {
  const staff = asking('13900000001', 'admin')
  const { order, member } = allOrders('shop').find(({ order }) => order.prolist[0].real_total_weight)!
  const [line] = order.prolist as Fields[]
  // The sample was ordered and paid as 3 jin. With 2.5 on the scales, half a jin is owed, hence
  // half of real_sell_price, the price of one jin.
  const weighed = { id: line.id, real_sell_price: line.real_sell_price, real_total_weight: 2.5 }
  const before = member.funds.money
  const { post } = weightOrderFahuo as Extract<Endpoint, { post: unknown }>
  post(staff({ orderid: order.id, prolist: [weighed] }))
  const difference = Number(line.real_sell_price) / 2
  expect(member.funds.money).toBeCloseTo(before + difference)
  const { detail } = refundinit(asking(member.tel)({ id: order.id }))
  // refundable takes off what weighing has already returned, so the same half jin can't be claimed
  // again.
  expect(detail.returnTotalprice).toBeCloseTo(Number(order.totalprice) - difference)
})

test('goods that have come back wait for the staff, who are told how many do', () => {
  const buyer = asking('13100000024')
  const staff = asking('13900000001', 'admin')
  // Two views of the same queue, the number on the staff's start page and the length of their
  // list, which must agree at every step.
  const count = () => [index(staff()).todo!.refund, refundsFor(staff({ st: '1' })).length]
  const [before] = count()
  const order = orders.of(buyer()).rows.find(({ status }) => status === 3)!
  const refundNum = [{ ogid: order.prolist[0].id, num: 1 }]
  refund(buyer({ orderid: order.id, refundNum, money: 1, reason: '有裂纹', type: 'return' }))
  const [{ id }] = refunds.of(buyer()).rows
  expect(count()).toEqual([Number(before) + 1, Number(before) + 1])
  // For goods to be returned, the first accept pays nothing: it sets state 4 and gives the
  // address. The request leaves the queue until the buyer has entered a parcel number.
  accept(refunds.of(buyer()).find(id))
  expect(count()).toEqual([before, before])
  refundExpress(buyer({ orderid: id, express_com: '青鸟速递', express_no: 'QN1' }))
  expect(count()).toEqual([Number(before) + 1, Number(before) + 1])
})

test('units that were paid back, or may be, aren’t handed over', () => {
  const buyer = asking('13100000023')
  const order = orders
    .of(buyer())
    .rows.find(({ status, freight_type }) => status === 1 && freight_type === 1)!
  const [line] = order.prolist
  // At a store each line has its own code, made by newOrder when freight_type is 1. hxnum is how
  // many units are to be handed over with it.
  const codeFor = (hxnum: number) => meantBy({ type: 'shopproduct', co: line.hexiao_code, hxnum })
  expect(codeFor(line.num)?.fault).toBeUndefined()
  const asked = { orderid: order.id, refundNum: [{ ogid: line.id, num: 1 }], money: 1, reason: '多买了' }
  refund(buyer(asked))
  const store = asking('13900000005', 'lake')
  // A unit that is merely asked for already blocks handing over the whole order.
  expect(() => hexiao(store({ orderids: [order.id] }))).toThrow(Stop)
  accept(refunds.of(buyer()).rows[0])
  expect(codeFor(line.num)?.fault).toBe(`只剩${line.num - 1}件可以核销`)
  // Accepting leaves line.num alone and raises refund_num, so with 3 ordered and 1 refunded, 2 can
  // be handed over. That settles every unit, and the order is completed.
  codeFor(line.num - 1)!.use(line.num - 1)
  expect(order.status).toBe(3)
})
