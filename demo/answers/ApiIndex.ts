import type { Ask } from '../ask'
import { refuse } from '../ask'
import { memberWith } from '../memory'
import { homePage } from '../shop/home-page'

/** Asked by pages that need nothing but the operator's initial data. */
export function linked() {
  return { status: 1 }
}

export function index({ root }: Ask) {
  return {
    status: 1,
    pageinfo: { title: '小满生活', bgcolor: '#f5f6f8' },
    pagecontent: homePage(root),
  }
}

/** The operator's optional features. Outside links are reported here before they open, too. */
export function getCustom() {
  return { status: 1, data: [] }
}

export function loginsub(ask: Ask) {
  const { tel, pwd } = ask.data
  if (!/^1\d{10}$/.test(tel)) refuse('手机号格式不正确')
  const member = memberWith(tel, pwd)
  if (member.pwd && member.pwd !== pwd) refuse('手机号或密码不正确')
  ask.session.member = member
  return { status: 1, msg: '登录成功' }
}
