/*
 * Sells gold for money and changes it back at a fixed price, moving amounts between the member's
 * funds. Buying from a wallet credits the gold at once, while an online purchase hands the same
 * credit step to the payment order. The overview of the pool reuses the rows of goldlog under
 * other field names.
 */
import { memberOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { earn, pay, type Fund } from '../funds'
import { askToPay } from '../payment/pay-orders'
import { logOf } from './withdrawals'

/**
 * Used for the sums, while gold_price in set is the text shown, so the two must be changed
 * together.
 */
const price = 1.2
const set = {
  gold_price: '1.20',
  bonuspool_gold_rate: 0,
  cash_fee: 2,
  desc: '金币随奖金池上涨，买入后随时可以兑换。',
  withdraw_desc: '兑换后立即到账。',
}

const wallets = (ask: Ask) => {
  const { funds } = memberOf(ask)
  return [
    { type: 'money', name: '余额', remain: funds.money.toFixed(2) },
    { type: 'commission', name: '奖励金', remain: funds.commission.toFixed(2) },
  ]
}
/**
 * Accepts just the two wallets by name, so a request cannot point at another fund. 'online' is
 * refused here too, which is why buygold handles it beforehand.
 */
const walletOf = ({ data }: Ask): Fund =>
  data.paytype === 'money' || data.paytype === 'commission' ? data.paytype : refuse('请选择账户')

const toGold = (money: number) => Math.round((money / price) * 100) / 100
/**
 * The factor 98 holds back the 2 percent shown as cash_fee and leaves the product in cents for
 * rounding: 10 gold gives 10 * 1.2 * 98 = 1176, so 11.76.
 */
const toMoney = (gold: number) => Math.round(gold * price * 98) / 100

export const buygold: Endpoint = {
  get: (ask) => ({
    status: 1,
    set,
    member: { gold: memberOf(ask).funds.gold },
    wallet_arr: [...wallets(ask), { type: 'online', name: '在线支付', remain: '' }],
  }),
  post(ask) {
    const member = memberOf(ask)
    const money = Number(ask.data.buy_num)
    // Written as a negation so that text that is no number, which becomes NaN, is refused as well.
    if (!(money > 0)) refuse('购买金额必须大于0')
    // Kept as a function because the gold is due only after payment, whichever way that happens.
    const then = () => earn(member, 'gold', toGold(money), '购买金币')
    if (ask.data.paytype === 'online') {
      const payorderid = askToPay(member, {
        title: '购买金币',
        money,
        tourl: '/pagesC/bonuspoolgold/goldlog',
        then,
      })
      return { status: 2, msg: '请付款', payorderid }
    }
    pay(member, walletOf(ask), money, '购买金币')
    then()
    return { status: 1, msg: '购买成功' }
  },
}

export const withdraw: Endpoint = {
  get: (ask) => ({ status: 1, set, member: { gold: memberOf(ask).funds.gold }, wallet_arr: wallets(ask) }),
  post(ask) {
    const member = memberOf(ask)
    const gold = Number(ask.data.withdraw_num)
    // Settled before any gold is taken, so an unknown wallet leaves the balance untouched.
    const wallet = walletOf(ask)
    pay(member, 'gold', gold, '兑换金币')
    earn(member, wallet, toMoney(gold), '金币兑换')
    return { status: 1, msg: '兑换成功' }
  },
}

export function bonuspool(ask: Ask): AnswerOf<'ApiBonusPoolGold/bonuspool'> {
  const member = memberOf(ask)
  return {
    status: 1,
    notices: [
      { headimg: '/upload/logo-tea.svg', nickname: '林**', showtime: '刚刚', msg: '兑换了 30 金币' },
      { headimg: '/upload/logo-camp.svg', nickname: '周**', showtime: '5分钟前', msg: '购买了 100 金币' },
    ],
    set: {
      desc: '<p>平台每笔订单的一部分进入奖金池，金币价格随之上涨。</p>',
      show_bonus_pool: 1,
      bonus_pool_total: '128,600.00元',
      show_gold_price: 1,
      gold_price: `${set.gold_price}元`,
    },
    member: { gold: member.funds.gold },
    logs: goldlog(ask).datalist.map(({ createtime, remark, gold }: Fields) => ({
      createtime,
      remark,
      value: gold,
    })),
  }
}

export const goldlog = logOf('gold')
