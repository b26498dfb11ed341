/*
 * Saves identity and bank details in the first payout account of the member, which must therefore
 * exist. The signing page stores its three fields in the same row and answers with the address
 * where the contract is signed.
 */
import type { Endpoint } from '../ask'
import { payoutAccounts } from './withdrawals'

/** Identity and bank card for the service that pays to cards. */
export const setHuifuField: Endpoint = {
  get: (ask) => ({ status: 1, userinfo: payoutAccounts.of(ask).rows[0] }),
  post(ask) {
    const { formdata } = ask.data
    // areaname and areaval run in parallel, province first and city second.
    const [province, city] = formdata.areaname
    const [provinceCode, cityCode] = formdata.areaval
    const { id } = payoutAccounts.of(ask).rows[0]
    // id follows the form data so that an id sent in the form cannot replace that of the row.
    payoutAccounts.of(ask).change(id, {
      ...formdata,
      id,
      bank_province: province,
      bank_city: city,
      bank_province_code: provinceCode,
      bank_city_code: cityCode,
    })
    return { status: 1, msg: '保存成功' }
  },
}

const signing = 'https://sign.example.com/contract?member=1&kind=payout'

export const linghuoxinsign: Endpoint = {
  get: (ask) => ({ status: 1, signstatus: false, userinfo: payoutAccounts.of(ask).rows[0] }),
  post(ask) {
    const { realname, tel, usercard } = ask.data
    const { id } = payoutAccounts.of(ask).rows[0]
    payoutAccounts.of(ask).change(id, { realname, tel, usercard })
    return { status: 1, msg: '提交成功', signurl: signing }
  },
}
export const saveRealnameCard = () => ({ status: 1, msg: '提交成功', data: { url: signing } })
