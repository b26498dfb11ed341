import { refuse, type Answer, type Ask, type Fields } from '../ask'
import { accountWith, checkCode, checkPhone, complete, enterFrom, inviterOf, sendCode } from './accounts'
import { accountLook } from './login-look'

export function login(ask: Ask): Answer {
  return {
    status: 1,
    ...accountLook(),
    logintype_1: 1,
    logintype_2: 1,
    logintype_3: 1,
    logintype_4: 1,
    logintype_6: 1,
    google_client_id: 'demo',
    xyagree_type: 0,
    reg_invite_code: 1,
    reg_invite_code_text: '的邀请码',
    parent: inviterOf(ask),
    rs_notlogin_to_business: 1,
  }
}

/** By code, or by password: a new number gets an account with the password that came first. */
export function loginsub({ data, session }: Ask): Answer {
  const { tel, pwd, smscode, logintype } = data
  checkPhone(tel)
  const byCode = Number(logintype) === 2
  if (byCode) checkCode(tel, smscode)
  const member = accountWith(tel, data, pwd)
  if (!byCode && !member.pwd) refuse('还没有设置密码，请用验证码登录')
  if (!byCode && member.pwd !== pwd) refuse('手机号或密码不正确')
  session.member = member
  return { status: 1, msg: '登录成功' }
}

/** The demo sends no messages: the answer tells the code. */
export function sendsms({ data }: Ask): Answer {
  checkPhone(data.tel)
  return { status: 1, msg: `演示平台不发短信，验证码是 ${sendCode(data.tel)}` }
}

// A new account lacks something else with each provider, so that every step can be seen.
export function appwxlogin(ask: Ask): Answer {
  if (!ask.data.code) refuse('微信授权失败')
  return enterFrom(ask, `appwx-${ask.data.code}`, { status: 4, login_setnickname: 1, login_bind: 2 })
}

export function ioslogin(ask: Ask): Answer {
  const { openId } = (ask.data.userInfo ?? {}) as Fields
  if (!openId) refuse('Apple授权失败')
  return enterFrom(ask, `ios-${openId}`, { status: 3, login_setnickname: 1, login_bind: 1 })
}

export function googlelogin(ask: Ask): Answer {
  const { openId } = (ask.data.userInfo ?? {}) as Fields
  if (!openId) refuse('Google授权失败')
  return enterFrom(ask, `google-${openId}`, { status: 2, login_bind: 1 })
}

export const appwxRegister = (ask: Ask) => complete(ask, 'appwx')
export const iosRegister = (ask: Ask) => complete(ask, 'ios')
export const googleRegister = (ask: Ask) => complete(ask, 'google')
