import { memberOf, refuse, type Endpoint } from '../ask'
import { earn, type Fund } from '../funds'
import { askToPay } from '../payment/pay-orders'
import { transferOf } from './transfers'

export const rechargeToMember = transferOf('money', 'money', (ask) => ({
  mymoney: memberOf(ask).funds.money.toFixed(2),
  money_transfer_type: ['tel', 'id'],
}))

const offers = [
  { money: 50, give: 0 },
  { money: 100, give: 5 },
  { money: 300, give: 20 },
  { money: 500, give: 50 },
]

const rechargeOf = (fund: Fund, name: string, log: string): Endpoint => ({
  get: (ask) => ({
    status: 1,
    mymoney: memberOf(ask).funds[fund].toFixed(2),
    giveset: offers,
    caninput: 1,
  }),
  post(ask) {
    const member = memberOf(ask)
    const money = Number(ask.data.money)
    if (!(money > 0)) refuse('请输入充值金额')
    const give = offers.find((offer) => offer.money === money)?.give ?? 0
    const then = () => earn(member, fund, money + give, '充值')
    return { status: 1, payorderid: askToPay(member, { title: `${name}充值`, money, tourl: log, then }) }
  },
})

export const recharge = rechargeOf('money', '余额', '/pagesExt/money/moneylog')
export const service_fee_recharge = rechargeOf('service_fee', '服务费', '/pages/my/usercenter')
