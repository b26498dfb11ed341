import { platform } from './device'
import { NotAvailable } from './not-available'
import { untilBack } from './until-back'

/** An account of Apple or Google as the server takes it. The token proves it. */
export interface OutsideAccount {
  openId: string
  nickName: string
  email: string
  headimgurl: string
  idToken: string
}

/** An iPhone leads back from Google to an app that it knows by an id of its own. */
const googleOnIphones: string = import.meta.env.VITE_GOOGLE_ON_IPHONES || ''

/** Apple's is part of its own phones, Google's of those whose build knows how. */
export function hasSocialLogin(provider: 'apple' | 'google'): boolean {
  if (provider === 'apple') return platform() === 'ios'
  return platform() === 'android' || (platform() === 'ios' && !!googleOnIphones)
}

/** Fails when the member declines, or leaves without a word; the provider may take some seconds after the return. */
async function answerOf<T>(login: Promise<{ result: T }>): Promise<T> {
  const answer = await untilBack(login, undefined, 15_000)
  if (!answer) throw new Error('Nobody has logged in')
  return answer.result
}

export async function appleAccount(): Promise<OutsideAccount> {
  if (!hasSocialLogin('apple')) throw new NotAvailable('当前设备不支持Apple登录')
  const { SocialLogin: plugin } = await import('@capgo/capacitor-social-login')
  await plugin.initialize({ apple: {} })
  const result = await answerOf(plugin.login({ provider: 'apple', options: { scopes: ['name', 'email'] } }))
  const { user, email, givenName, familyName } = result.profile
  return {
    openId: user ?? '',
    nickName: [familyName, givenName].filter(Boolean).join(''),
    email: email ?? '',
    headimgurl: '',
    idToken: result.idToken ?? '',
  }
}

export async function googleAccount(clientId: string): Promise<OutsideAccount> {
  if (!hasSocialLogin('google')) throw new NotAvailable('当前设备不支持Google登录')
  const { SocialLogin: plugin } = await import('@capgo/capacitor-social-login')
  await plugin.initialize({ google: { webClientId: clientId, iOSClientId: googleOnIphones, mode: 'online' } })
  const result = await answerOf(plugin.login({ provider: 'google', options: {} }))
  if (result.responseType !== 'online') throw new NotAvailable('Google登录没有返回账号')
  const { id, name, email, imageUrl } = result.profile
  return {
    openId: id ?? '',
    nickName: name ?? '',
    email: email ?? '',
    headimgurl: imageUrl ?? '',
    idToken: result.idToken ?? '',
  }
}
