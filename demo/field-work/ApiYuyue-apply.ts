/*
 * Handles a member's application to become a worker, together with its fee. `post` stores the form
 * and asks for payment once; `get` returns the form and notices when the fee has been paid.
 * Approval takes two visits: the first `get` after payment marks the application as reviewed, and
 * the following one reports it.
 */
import { memberOf, refuse, type Ask, type Endpoint, type Fields } from '../ask'
import { merchants } from '../merchants/merchants'
import { askToPay, payOrders } from '../payment/pay-orders'
import { oneOfMember } from '../records'

const fee = 20

/** What each member has sent; `info` has an id from then on. */
const applications = oneOfMember((): { info: Fields; payorderid: number } => ({ info: {}, payorderid: 0 }))

/**
 * Looked up on each call, so a payment shows without anything being written to the application.
 */
const isPaid = (id: number) => payOrders.rows.some((order) => order.id === id && order.paid)

export const apply: Endpoint = {
  get(ask) {
    const { info, payorderid } = applications.of(ask)
    // The operator has looked at it the next time that the member comes.
    if (info.reviewed) return { status: 2, msg: '您的申请已通过，现在可以接单了' }
    // Set after the check above, so this visit still gets the form, with its order shown as paid.
    if (isPaid(payorderid)) info.reviewed = true
    // `fwcids` is answered beside the form, not within it, and is an empty list until something
    // has been sent.
    const { fwcids = [], ...kept } = info
    return {
      status: 1,
      title: '师傅申请',
      clist: [
        { id: 1, name: '上门师傅' },
        { id: 2, name: '到店技师' },
      ],
      blist: [{ id: 0, name: '平台自营' }, ...merchants.map(({ id, name }) => ({ id, name }))],
      busarr: Object.fromEntries(merchants.map(({ id, name }) => [id, { id, name }])),
      set: { xieyi_show: 1, xieyi: '<p>接单后请按时到达，服务完成再收尾款。</p>' },
      info: kept,
      fwcids,
      order: {
        title: '入驻服务费',
        totalprice: fee.toFixed(2),
        payorderid,
        status: isPaid(payorderid) ? 1 : 0,
      },
    }
  },
  post(ask: Ask) {
    const member = memberOf(ask)
    const application = applications.of(ask)
    const { info } = ask.data
    // Checked before anything is stored, so a refused form leaves the earlier one in place.
    if (!info.realname || !info.un) refuse('资料不完整')
    // Nobody gets a password back.
    application.info = { ...info, pwd: '', repwd: '', id: 1, status: 0 }
    // `||=` asks for payment only while the id is still 0; sending the form again reuses the same
    // payment order.
    application.payorderid ||= askToPay(member, {
      title: '入驻服务费',
      money: fee,
      tourl: '/activity/yuyue/apply',
    })
    // Once paid, the answer carries no `payorderid`, so there is nothing left to pay.
    if (isPaid(application.payorderid)) return { status: 1, msg: '提交成功', tourl: '/activity/yuyue/apply' }
    return { status: 1, msg: '提交成功，请支付服务费', payorderid: application.payorderid }
  },
}
