import { hasWechat, wechatCode } from '@/phone/wechat'
import { globalData } from './global-data'
import { post, type Answer } from './request'

/** Logs in through the phone's WeChat. Nothing when the member declines, a refusal when the phone has none. */
export async function authlogin(): Promise<Answer | undefined> {
  if (!(await hasWechat())) return { status: 0 }
  const code = await wechatCode()
  if (!code) return undefined
  const { pid, regbid } = globalData
  return post('ApiIndex/appwxlogin', { code, pid, regbid })
}
