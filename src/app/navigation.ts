import { exitApp } from '@/phone/app-events'
import { stepBack } from './address-bar'
import { globalData } from './global-data'
import { getparams } from './links'
import { isMenuLink } from './menu'
import { closeAbove, closeLayer, openMode, openPage, stack, topPage } from './page-stack'
import { post } from './request'

/** "tel:", "https:", "copy::" ...: anything before the first "/" or "?" that ends with a colon. */
const scheme = /^[a-z][\w+.-]*:/i

/**
 * Follows any link, whether written in a page or sent by the server: a page path, an outside address or an
 * action such as "tel::" or "share::". What is neither opens nothing.
 */
export async function goto(link: string | undefined | null, mode?: string): Promise<void> {
  if (!link) return
  const options = getparams(link)
  const page = topPage()
  // The page on top begins anew with the link's options.
  if (options.reloadthispage === '1' && page)
    return openPage(`/${page.path}?${link.split('?')[1]}`, 'redirect')
  if (!mode && isMenuLink(link)) mode = 'reLaunch'
  const filled = await fillPlaceholders(link)
  if (!filled) return
  if (scheme.test(filled)) {
    const { followAction } = await import('./action-links')
    return followAction(filled, mode)
  }
  // The page table has no tab pages to switch to.
  if (mode === 'switchTab') return
  openPage(filled, openMode(mode))
}

/**
 * "[ID]" is the member's id and "[手机号]" the phone number. A link that needs a login, or whose page the member
 * has left meanwhile, is not followed.
 */
async function fillPlaceholders(link: string): Promise<string | undefined> {
  const withId = link.replace('[ID]', String(globalData.mid))
  if (!withId.includes('[手机号]')) return withId
  const page = topPage()
  const answer = await post<{ data?: { tel?: string } }>('ApiMy/getmemberinfo')
  if (!answer || topPage() !== page) return undefined
  return withId.replace('[手机号]', answer.data?.tel ?? '')
}

/** Back one page, which loads anew when `refresh` is true; from the last one to the home page. */
export function goback(refresh = false) {
  if (stack.length < 2) {
    if (!stepBack()) openPage(globalData.indexurl, 'reLaunch')
    return
  }
  closeAbove(stack.length - 2)
  if (refresh) topPage()?.getdata()
}

/** The phone's back key. */
export function pressBack() {
  if (closeLayer()) return
  if (stack.length < 2 && topPage()?.row.isQuit) exitApp()
  else goback()
}
