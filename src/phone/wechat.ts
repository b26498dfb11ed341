import { platform } from './device'
import { NotAvailable } from './not-available'
import { payInBrowser, type PaymentReport } from './payment'
import { untilBack } from './until-back'

/** The kit starts when it is first needed: nobody may have agreed to it when the app opens. */
let start: Promise<void> | undefined

/** In a record: a promise would take the plugin itself for another promise and wait for it. */
async function wechat() {
  if (platform() === 'web') throw new NotAvailable('请先安装微信')
  const { CapacitorWechat: plugin } = await import('@capgo/capacitor-wechat')
  const { VITE_WECHAT: appId = '', VITE_SITEROOT: site = '' } = import.meta.env
  start ??= plugin.initialize({ appId, universalLink: `${site}/h5/` })
  await start.catch(() => {
    // The app was made without an id of WeChat.
    throw new NotAvailable('App暂不支持微信')
  })
  if (!(await plugin.isInstalled()).installed) throw new NotAvailable('请先安装微信')
  return { plugin }
}

/** A browser never has it, which nobody waits to hear. */
export async function hasWechat(): Promise<boolean> {
  if (platform() === 'web') return false
  return wechat().then(
    () => true,
    () => false,
  )
}

/** An authorisation code for the server, nothing when the member declines. */
export async function wechatCode(): Promise<string | undefined> {
  const { plugin } = await wechat()
  const code = plugin.auth({ scope: 'snsapi_userinfo' }).then(
    (answer) => answer.code,
    () => undefined,
  )
  return untilBack(code, undefined)
}

export interface SharedPage {
  title: string
  summary: string
  picture: string
  link: string
}

/** Shares a web page to a chat or to Moments; the member may leave without sharing. */
export async function shareToWechat(to: 'chat' | 'moments', page: SharedPage): Promise<void> {
  const { plugin } = await wechat()
  const sharing = plugin.share({
    scene: to === 'chat' ? 0 : 1,
    type: 'link',
    title: page.title,
    description: page.summary,
    thumbUrl: page.picture,
    link: page.link,
  })
  await untilBack(
    sharing.catch(() => {}),
    undefined,
  )
}

/** Hands the payment data of the server to WeChat, which is told the names of its kit. */
export async function payWithWechat(data: Record<string, unknown>): Promise<PaymentReport> {
  if (platform() === 'web') return payInBrowser(data.demo_page as string | undefined)
  const { plugin } = await wechat()
  const values = Object.fromEntries(
    Object.entries(data).map(([name, value]) => [name.toLowerCase(), String(value)]),
  )
  const paying = plugin
    .sendPaymentRequest({
      partnerId: values.partnerid,
      prepayId: values.prepayid,
      nonceStr: values.noncestr,
      timeStamp: values.timestamp,
      package: values.package,
      sign: values.sign,
    })
    .then(
      (): PaymentReport => 'paid',
      ({ code, message }: { code?: string; message?: string }): PaymentReport =>
        code === '-2' || message?.startsWith('User cancelled') ? 'cancelled' : 'unknown',
    )
  return untilBack(paying, 'unknown')
}

let brought: string | undefined

/** Opens a mini program by its account id and waits until the member is back. */
export async function openMiniProgram(username: string, path: string): Promise<void> {
  const { plugin } = await wechat()
  brought = undefined
  const visit = plugin.openMiniProgram({ username, path, type: 0 }).then(
    ({ extMsg }) => extMsg,
    () => undefined,
  )
  brought = await untilBack(visit, undefined)
}

/** What the last mini program gave the member to bring back; it can be taken once. */
export function takeBrought(): string | undefined {
  const taken = brought
  brought = undefined
  return taken
}
