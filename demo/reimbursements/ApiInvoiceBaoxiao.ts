/*
 * Lets members hand in an invoice with its photos and follow what becomes of it. The form takes
 * its payout details from their first payout account, and posting it adds a record to the list
 * that the other two endpoints read.
 */
import { memberOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { answersOf } from '../records'
import { fromCents } from '../texts'
import { everyWay, payoutAccounts } from '../wallets/withdrawals'
import { accountFor, newReimbursement, reimbursements } from './reimbursements'

/** What handing in an invoice begins with, or the invoice. */
export const index: Endpoint = {
  get(ask): AnswerOf<'ApiInvoiceBaoxiao/index'> {
    const { funds } = memberOf(ask)
    const [accounts] = payoutAccounts.of(ask).rows
    return {
      status: 1,
      set: {
        pic: '/upload/banner-member.svg',
        shuoming: '<p>在合作商家消费后上传发票，审核通过后按积分额度返还。</p>',
        upload_tips: '请拍下商品和小票',
      },
      userinfo: { ...accounts, discount_money: fromCents(funds.score) },
      sysset: everyWay,
    }
  },
  post(ask) {
    const { invoicepic, consumepic, paytype } = ask.data
    if (!invoicepic || !consumepic) refuse('请上传发票和照片')
    const member = memberOf(ask)
    const account = accountFor(member, paytype)
    // The account's fields are copied into the request, so it keeps them when the payout account
    // changes later. A `paytype` that `accountFor` doesn't know adds none.
    const request = { ...newReimbursement(member), ...account, invoicepic, consumepic, paytype }
    reimbursements.of(member).add(request)
    return { status: 1, msg: '提交成功，请等待审核' }
  },
}

export const { list: recordlist } = answersOf(reimbursements)

export function recorddetail(ask: Ask) {
  return { status: 1, data: reimbursements.of(ask).find(ask.data.id) }
}
