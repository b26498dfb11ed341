/*
 * Lists the outside accounts that a member can sign in with; each entry brings its own `ask`, so
 * that a caller can treat them alike. WeChat goes through `authlogin`, while Apple and Google
 * first get an account from the phone, which `signInAs` then hands to the server.
 */
import { appleAccount, googleAccount, hasSocialLogin, type OutsideAccount } from '@/phone/social-login'
import { hasWechat } from '@/phone/wechat'
import type { AccountSettings, MissingParts } from '@/records/account'
import { authlogin } from './authlogin'
import { error } from './dialogs'
import { globalData } from './global-data'
import { post, type Answer } from './request'
import { isOn } from './values'

/** A sign-in with an account that the member has elsewhere. */
export interface SignInWay {
  key: 'weixin' | 'apple' | 'google'
  name: string
  icon: string
  /** Nothing when the member declined or no answer came. */
  ask(): Promise<Answer<MissingParts> | undefined>
  /** Where an account that lacks something is completed. */
  register: string
}

export const weixin: SignInWay = {
  key: 'weixin',
  name: '微信',
  icon: 'static/img/login-weixin.png',
  ask: authlogin,
  register: 'ApiIndex/appwxRegister',
}

/** Those that the operator offers and this phone has. */
export async function signInWays(settings: AccountSettings): Promise<SignInWay[]> {
  const { loginset_data: look, google_client_id: client } = settings
  const ways: SignInWay[] = []
  // The copy takes the operator's name and icon where there are some, and leaves the shared
  // `weixin` unchanged.
  if (isOn(settings.logintype_3) && (await hasWechat()))
    ways.push({ ...weixin, name: look?.wxtext || weixin.name, icon: look?.wxicon || weixin.icon })
  if (isOn(settings.logintype_4) && hasSocialLogin('apple'))
    ways.push({
      key: 'apple',
      name: 'Apple',
      icon: 'static/img/login-apple.svg',
      // The account is asked for when `ask` runs, not while the list is built.
      ask: () => signInAs('ios', appleAccount()),
      register: 'ApiIndex/iosRegister',
    })
  // Without a client id Google is left out, even when it is switched on.
  if (isOn(settings.logintype_6) && client && hasSocialLogin('google'))
    ways.push({
      key: 'google',
      name: 'Google',
      icon: 'static/img/login-google.svg',
      ask: () => signInAs('google', googleAccount(client)),
      register: 'ApiIndex/googleRegister',
    })
  return ways
}

async function signInAs(provider: 'ios' | 'google', account: Promise<OutsideAccount>) {
  // A rejection ends like an account without `openId`: one error is shown and nothing is posted.
  const userInfo = await account.catch(() => undefined)
  if (!userInfo?.openId) {
    error('登录失败')
    return undefined
  }
  const { pid, regbid } = globalData
  // 'ios' leads to `ApiIndex/ioslogin`. A lost request gives undefined too.
  return post<MissingParts>(`ApiIndex/${provider}login`, { userInfo, pid, regbid })
}
