/*
 * Registers members by phone number and resets forgotten passwords. Both paths check everything
 * else before the code from the text message, because `checkCode` uses the code up. A registration
 * also logs the session in, whereas a reset only stores the new password and leaves the login to
 * the member.
 */
import { refuse, type Answer, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { members } from '../members'
import { accountWith, checkCode, checkInvitation, checkPhone, hasMember, inviterOf } from './accounts'
import { accountLook } from './login-look'

/**
 * The order matters: answers come back by position, and `regsub` expects the real name as `form0`.
 */
const customForm = {
  id: 3,
  content: [
    { key: 'realname', val1: '真实姓名', val2: '请输入姓名', val3: 1 },
    { key: 'input', val1: '邮箱', val2: '用来接收电子发票', val4: 4 },
    { key: 'sex', val1: '性别', val2: ['女', '男'] },
    { key: 'birthday', val1: '生日', val2: ['1930-01-01', '2015-12-31'] },
    { key: 'region', val1: '所在地区', val3: 1 },
    { key: 'region', val1: '家乡' },
    { key: 'checkbox', val1: '感兴趣的品类', val2: ['家居', '茶与咖啡', '露营', '图书'] },
    { key: 'selector', val1: '从哪里知道我们', val2: ['朋友介绍', '路过门店', '网络搜索'] },
    { key: 'upload', val1: '名片' },
    { key: 'switch', val1: '新品通知' },
  ],
}

/** Who registers through a merchant's link fills in that merchant's form, too. */
export function reg(ask: Ask): Answer {
  // A missing `regbid` gives NaN, which isn't above 0, so the form is left out: spreading `false`
  // adds nothing.
  const isMerchants = Number(ask.data.regbid) > 0
  return {
    status: 1,
    ...accountLook(),
    logintype_2: 1,
    logintype_3: 1,
    needsms: 1,
    reg_invite_code: 1,
    reg_invite_code_text: '的邀请码',
    reg_invite_code_type: 0,
    parent: inviterOf(ask),
    ...(isMerchants && { has_custom: 1, custom_form_field: customForm }),
  }
}

/**
 * Also covers a missing password, whose length couldn't be read.
 */
function checkNewPassword(pwd: string) {
  if (!pwd || pwd.length < 6) refuse('密码不能少于6位')
}

export function regsub({ data, session }: Ask): Answer {
  const { tel, pwd, smscode, yqcode, customformdata } = data
  checkPhone(tel)
  // `accountWith` hands back an existing account, too, so a known number must be turned away
  // before it gets there.
  if (hasMember(tel)) refuse('该手机号已注册，请直接登录')
  checkNewPassword(pwd)
  checkInvitation(yqcode)
  // Without a merchant's form there is no `customformdata`, and nothing to check.
  if (customformdata && !customformdata.form0) refuse('请填写真实姓名')
  // Comes last of the checks: after a refusal above, the member can correct the input and send the
  // same code again.
  checkCode(tel, smscode)
  session.member = accountWith(tel, data, pwd)
  return { status: 1, msg: '注册成功', toappurl: '/pages/index/index' }
}

export const getpwd: Endpoint = {
  get: (): AnswerOf<'ApiIndex/getpwd'> => ({ status: 1, ...accountLook() }),
  post({ data: { tel, pwd, smscode } }) {
    // `refuse` throws, so `member` is certain to exist from here on.
    const member = members.find((member) => member.tel === tel) ?? refuse('该手机号还没有注册')
    checkNewPassword(pwd)
    checkCode(tel, smscode)
    member.pwd = pwd
    return { status: 1, msg: '密码已重置，请登录' }
  },
}
