import { decodeOption } from '@/app'
import { globalData } from '@/app/global-data'
import { hasPage } from '@/app/navigation'

/**
 * Where an option of the page's link leads on to, such as `tourl`: anybody can make that link, so the option counts
 * only when it names a page of the app, and none that shows an outside address.
 */
export function ownLink(option = '', home = '/pages/my/usercenter'): string {
  const link = '/' + decodeOption(option).replace(/^\//, '')
  return hasPage(link) && !/webview/i.test(link.split('?')[0]) ? link : home
}

/** Where a login leads. */
export function returnLink(frompage?: string): string {
  const { qrcode } = globalData
  if (qrcode) return `/pagesA/qrcode/index?code=${decodeOption(qrcode)}`
  const link = ownLink(frompage)
  return /^\/pages(B)?\/index\/(login|reg|getpwd)\b/.test(link) ? ownLink() : link
}

/** Where a visitor goes who doesn't want to log in: from a dish menu to its merchant, else back. */
export function merchantOf(frompage: string): string | undefined {
  const [path, query = ''] = frompage.split('?')
  const { bid } = Object.fromEntries(query.split('&').map((pair) => pair.split('='))) as { bid?: string }
  return path === '/restaurant/shop/index' && Number(bid) > 0 ? bid : undefined
}
