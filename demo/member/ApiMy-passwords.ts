/*
 * Lets a member set the payment password, the login password and the phone number. The two reads
 * only tell whether a password exists, never what it is.
 */
import { memberOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { checkCode, checkPhone, takeNumber } from '../login/accounts'

export const paypwd: Endpoint = {
  get: (ask): AnswerOf<'ApiMy/paypwd'> => ({ status: 1, haspwd: memberOf(ask).paypwd ? 1 : 0 }),
  post(ask) {
    const member = memberOf(ask)
    const { oldpaypwd, paypwd } = ask.data
    if (member.paypwd && oldpaypwd !== undefined && oldpaypwd !== member.paypwd) refuse('原支付密码不正确')
    // Tested as text, so leading zeros count: '001234' is fine and '1234' isn't.
    if (!/^\d{6}$/.test(paypwd)) refuse('支付密码为6位数字')
    member.paypwd = paypwd
    return { status: 1, msg: '设置成功' }
  },
}

export const setpwd: Endpoint = {
  get: (ask) => ({ status: 1, haspwd: memberOf(ask).pwd ? 1 : 0 }),
  post(ask) {
    const member = memberOf(ask)
    // A member without a password, such as one who signed in through another provider, sets the
    // first one without an old one.
    if (member.pwd && ask.data.oldpwd !== member.pwd) refuse('原密码不正确')
    member.pwd = ask.data.pwd
    return { status: 1, msg: '修改成功' }
  },
}

export function settel(ask: Ask) {
  const { tel, smscode } = ask.data
  checkPhone(tel)
  checkCode(tel, smscode)
  // Runs after the code has proved that the number is theirs, and still refuses one that belongs
  // to another member.
  takeNumber(memberOf(ask), tel)
  return { status: 1, msg: '绑定成功' }
}
