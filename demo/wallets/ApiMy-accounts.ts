import type { Endpoint } from '../ask'
import { payoutAccounts } from './withdrawals'

/** A page that keeps where the member's money is paid out to. */
const account: Endpoint = {
  get: (ask) => ({ status: 1, data: payoutAccounts.of(ask).rows[0] }),
  post(ask) {
    const { id } = payoutAccounts.of(ask).rows[0]
    payoutAccounts.of(ask).change(id, ask.data)
    return { status: 1, msg: '保存成功' }
  },
}
export const setaliaccount = account
export const setbankinfo = account
export const setadapayinfo = account
export const setcustomaccount = account
export const setpaycode = account
