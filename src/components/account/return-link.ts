import { decodeOption } from '@/app/links'
import { globalData } from '@/app/global-data'
import { hasPage } from '@/app/page-stack'

const home = '/pages/my/usercenter'

/**
 * Where a login leads. The link that opened the login page is anybody's, so `frompage` counts only when it
 * names a page of the app, and none that shows an outside address.
 */
export function returnLink(frompage = ''): string {
  const { qrcode } = globalData
  if (qrcode) return `/pagesA/qrcode/index?code=${decodeOption(qrcode)}`
  const link = '/' + decodeOption(frompage).replace(/^\//, '')
  return hasPage(link) && !/webview/i.test(link.split('?')[0]) ? link : home
}

/** Where a visitor goes who doesn't want to log in: from a dish menu to its merchant, else back. */
export function merchantOf(frompage: string): string | undefined {
  const [path, query = ''] = frompage.split('?')
  const { bid } = Object.fromEntries(query.split('&').map((pair) => pair.split('='))) as { bid?: string }
  return path === '/restaurant/shop/index' && Number(bid) > 0 ? bid : undefined
}
