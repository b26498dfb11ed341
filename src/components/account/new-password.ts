import type { Fault } from '@/app'

/** What is wrong with a new password and its repetition. */
export function passwordFault(pwd: string, repwd: string): Fault {
  if (!pwd) return '请输入密码'
  if (pwd.length < 6) return '新密码不小于6位'
  if (!repwd) return ['请再次输入新密码', '确认密码']
  return pwd !== repwd && ['两次密码不一致', '确认密码']
}
