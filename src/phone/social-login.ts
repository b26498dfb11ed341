import { platform } from './device'
import { NotAvailable } from './not-available'

/** An account of Apple or Google as the server takes it. The token proves it. */
export interface OutsideAccount {
  openId: string
  nickName: string
  email: string
  headimgurl: string
  idToken: string
}

/** Apple's is part of its own phones, Google's of any that runs the app. */
export function hasSocialLogin(provider: 'apple' | 'google'): boolean {
  return platform() === 'ios' || (platform() === 'android' && provider === 'google')
}

/** Fails when the member declines. */
export async function appleAccount(): Promise<OutsideAccount> {
  if (!hasSocialLogin('apple')) throw new NotAvailable('当前设备不支持Apple登录')
  const { SocialLogin: plugin } = await import('@capgo/capacitor-social-login')
  await plugin.initialize({ apple: {} })
  const { result } = await plugin.login({ provider: 'apple', options: { scopes: ['name', 'email'] } })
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
  await plugin.initialize({ google: { webClientId: clientId, iOSClientId: clientId, mode: 'online' } })
  const { result } = await plugin.login({ provider: 'google', options: {} })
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
