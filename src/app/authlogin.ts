import { hasWechat, wechatCode } from '@/phone/wechat'
import { alert, success } from './dialogs'
import { globalData } from './global-data'
import { goto } from './navigation'
import type { OpenPage } from './open-page'
import { post, type Answer } from './request'
import { countHandovers } from './session'

/** Logs in through the phone's WeChat. Nothing when the member declines, a refusal when the phone has none. */
export async function authlogin(): Promise<Answer | undefined> {
  if (!(await hasWechat())) return { status: 0 }
  const code = await wechatCode()
  if (!code) return undefined
  const { pid, regbid } = globalData
  return post('ApiIndex/appwxlogin', { code, pid, regbid })
}

/**
 * For a page that needs a login, before one is opened for it. Nothing once the member is in, else what the link to the
 * login page says besides: who declines may still log in by phone.
 */
export async function enterAtOnce(page?: OpenPage): Promise<string | undefined> {
  const handovers = countHandovers()
  const answer = await authlogin()
  const status = Number(answer?.status)
  if (status !== 1) return status === 2 ? '&logintype=4&login_bind=1' : ''
  if (answer!.msg) success(answer!.msg)
  // Whoever comes next finds nothing that somebody else has typed.
  if (handovers === countHandovers()) page?.getdata()
  else page?.goto(`/${page.path}${page.query}`, 'redirect')
  return undefined
}

/** Who has no name needs one first. A page that was `stopped` in an action stays below, with all that was typed. */
export async function askForName(why?: string, stopped?: OpenPage) {
  await alert(why)
  const back = stopped ? encodeURIComponent(`/${stopped.path}${stopped.query}`) : '/pages/my/usercenter'
  const link = `/pages/index/login?frompage=${back}&logintype=5&checknickname=1`
  goto(link, stopped ? 'navigate' : 'reLaunch')
}
