import { NotAvailable } from './not-available'

async function wechat() {
  const { CapacitorWechat } = await import('@capgo/capacitor-wechat')
  if (!(await CapacitorWechat.isInstalled()).installed) throw new NotAvailable('请先安装微信')
  return CapacitorWechat
}

export async function hasWechat(): Promise<boolean> {
  return wechat().then(
    () => true,
    () => false,
  )
}

/** An authorisation code for the server, nothing when the member declines. */
export async function wechatCode(): Promise<string | undefined> {
  const plugin = await wechat()
  return plugin.auth({ scope: 'snsapi_userinfo' }).then(
    ({ code }) => code,
    () => undefined,
  )
}

export interface SharedPage {
  title: string
  summary: string
  picture: string
  link: string
}

/** Shares a web page to a chat or to Moments; the member may leave without sharing. */
export async function shareToWechat(to: 'chat' | 'moments', page: SharedPage): Promise<void> {
  const plugin = await wechat()
  await plugin
    .share({
      scene: to === 'chat' ? 0 : 1,
      type: 'link',
      title: page.title,
      description: page.summary,
      thumbUrl: page.picture,
      link: page.link,
    })
    .catch(() => {})
}

/** Opens a mini program by its account id. */
export async function openMiniProgram(username: string, path: string): Promise<void> {
  const plugin = await wechat()
  await plugin.openMiniProgram({ username, path, type: 0 })
}
