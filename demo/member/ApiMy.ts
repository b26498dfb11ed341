import { memberOf, refuse, type Ask } from '../ask'

/** For links that pass the member on. */
export function getmemberinfo(ask: Ask) {
  const { id, tel } = memberOf(ask)
  return { status: 1, data: { id, tel } }
}

export function paypwd(ask: Ask) {
  const member = memberOf(ask)
  if (!/^\d{6}$/.test(ask.data.paypwd)) refuse('支付密码为6位数字')
  member.paypwd = ask.data.paypwd
  return { status: 1, msg: '设置成功' }
}
