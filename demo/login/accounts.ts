import type { Inviter } from '@/records/account'
import { refuse, type Answer, type Ask, type Fields } from '../ask'
import { joinTeam } from '../commission/team'
import { invitationOf, members, memberWith, type Member } from '../members'

/** The codes that the demo would have sent, by phone number. */
const codes = new Map<string, string>()

export function sendCode(tel: string): string {
  const code = String(Math.random()).slice(2, 8)
  codes.set(tel, code)
  return code
}

/** A code counts once. */
export function checkCode(tel: string, code: unknown) {
  if (!code || codes.get(tel) !== String(code).trim()) refuse('短信验证码不正确')
  codes.delete(tel)
}

export function checkPhone(tel: string) {
  if (!/^1[3-9]\d{9}$/.test(tel)) refuse('手机号格式不正确')
}

export const hasMember = (tel: string) => members.some((member) => member.tel === tel)

/** A number belongs to one member. */
export function takeNumber(member: Member, tel: string) {
  if (members.some((other) => other !== member && other.tel === tel)) refuse('该手机号已绑定其他账号')
  member.tel = tel
}

/** The shop itself has an invitation code for everybody. */
const shopCode = '8888'

const inviterWith = (yqcode: unknown) => {
  const [, id] = /^XM(\d+)$/i.exec(String(yqcode ?? '').trim()) ?? []
  return members.find((member) => member.id === Number(id))
}

export function checkInvitation(yqcode: unknown) {
  if (yqcode && yqcode !== shopCode && !inviterWith(yqcode)) refuse(`邀请码不存在，可以试试${shopCode}`)
}

/** Whose code was entered, or whose link has brought the visitor. */
const inviterIn = ({ yqcode, wxregyqcode, pid }: Fields) =>
  inviterWith(yqcode || wxregyqcode) ?? members.find(({ id }) => id === Number(pid))

/** The same, as the account pages show it. */
export function inviterOf({ data }: Ask): Inviter | undefined {
  const inviter = inviterIn(data)
  if (!inviter) return undefined
  const { headimg, nickname } = inviter
  return { headimg, nickname, yqcode: invitationOf(inviter) }
}

/** The account with this number. Who is new belongs to the team of whoever has invited them. */
export function accountWith(tel: string, data: Fields, pwd?: string): Member {
  const inviter = hasMember(tel) ? undefined : inviterIn(data)
  const member = memberWith(tel, pwd)
  if (inviter) joinTeam(member, inviter)
  return member
}

/** Who signed in with which account of another provider. */
const outsiders = new Map<string, Member>()
/** Sessions that signed in elsewhere and have no member yet. */
const waiting = new Map<string, string>()

/** Logs in, or answers what the new account still lacks. */
export function enterFrom(ask: Ask, account: string, missing: Answer): Answer {
  const member = outsiders.get(account)
  if (!member || !members.includes(member)) {
    waiting.set(ask.session.id, account)
    return missing
  }
  ask.session.member = member
  return { status: 1, msg: '登录成功' }
}

/** Completes the account that this session has signed in with, or the member's own. */
export function complete(ask: Ask, provider: string): Answer {
  const { session, data } = ask
  const { tel, smscode, nickname, headimg, yqcode } = data
  const account = waiting.get(session.id)
  if (!session.member && !account?.startsWith(provider)) refuse('请先授权登录')
  checkInvitation(yqcode)
  if (tel) {
    checkPhone(tel)
    checkCode(tel, smscode)
  }
  const member = session.member ?? accountWith(tel || account!, data)
  if (tel) takeNumber(member, tel)
  if (nickname) Object.assign(member, { nickname, headimg })
  if (account) outsiders.set(account, member)
  waiting.delete(session.id)
  session.member = member
  return { status: 1, msg: '注册成功' }
}
