/*
 * Passes an amount of one fund between members: the recipient is looked up first, then the sender
 * pays and the other earns.
 */
import { memberOf, refuse, type Ask, type Endpoint } from '../ask'
import { earn, pay, type Fund } from '../funds'
import { members } from '../members'

export function recipientOf({ data }: Ask) {
  const { mid, tel, mobile } = data
  const phone = tel ?? mobile
  // `mid` wins over a phone number; without either, `!!phone` keeps members lacking a `tel` from
  // matching undefined.
  return members.find((member) => (mid ? member.id === Number(mid) : !!phone && member.tel === phone))
}

/** An endpoint that shows a fund and passes some of it on to another member. */
export function transferOf(fund: Fund, amountKey: string, shown: (ask: Ask) => object): Endpoint {
  return {
    get: (ask) => ({ status: 1, paycheck: memberOf(ask).paypwd ? 1 : 0, ...shown(ask) }),
    post(ask) {
      const member = memberOf(ask)
      const other = recipientOf(ask) ?? refuse('未查询到此会员')
      if (other === member) refuse('不能转给自己')
      if (member.paypwd && ask.data.paypwd !== member.paypwd) refuse('支付密码不正确')
      const amount = Number(ask.data[amountKey])
      // Paying comes first: if it throws, `earn` isn't reached and the recipient gets nothing.
      pay(member, fund, amount, `转给${other.nickname}`)
      earn(other, fund, amount, `${member.nickname}转入`)
      return { status: 1, msg: '转账成功' }
    },
  }
}
