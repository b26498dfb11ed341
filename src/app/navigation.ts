import { exitApp } from '@/phone/app-events'
import { alert, isBlocking } from './dialogs'
import { globalData } from './global-data'
import { getparams, resolvePath } from './links'
import { isMenuLink } from './menu'
import { livePath } from './moved-pages'
import { createPage, hasOptions, type OpenPage } from './open-page'
import { changeStack, closeAbove, stack, topPage } from './page-stack'
import { isPage, loadPageTable, rowOf } from './page-rows'
import { isRefused } from './refusal'
import { post } from './request'
import { isTrusted } from './trusted-links'

const mostPages = 10

type OpenMode = 'navigate' | 'redirect' | 'reLaunch'

/** The mode as links and servers name it; any other name opens the page on top. */
export function openMode(name = ''): OpenMode {
  if (name === 'reLaunch') return name
  return name === 'redirect' || name === 'redirectTo' ? 'redirect' : 'navigate'
}

export function hasPage(link: string): boolean {
  return isPage(resolvePath(livePath(link)))
}

/**
 * Opens a page; a path that isn't in the page table opens nothing. With the `key` of a page that an earlier run of the
 * app has left open it is that page again.
 */
export function openPage(link: string, mode: OpenMode = 'navigate', key?: string) {
  const path = pathOf(link)
  const query = link.includes('?') ? link.slice(link.indexOf('?')) : ''
  const row = rowOf(path)
  if (row) put(createPage(path, query, row, { goto, goback }, key), mode)
  else if (row === false)
    // Without the network the page says so, and can be loaded later.
    loadPageTable().then(
      () => openPage(link, mode, key),
      () => put(createPage(path, query, plainRow, { goto, goback }, key), mode),
    )
}

/** A relative link may name the old place of a page, too. */
const pathOf = (link: string) => resolvePath(livePath('/' + resolvePath(livePath(link), topPage()?.path)))

/** Follows a link that comes by itself: it may lead to the page that is in front, which loads anew then. */
export function gotoNews(link: string) {
  const page = topPage()
  if (link && page?.path === pathOf(link) && hasOptions(page, link)) page.getdata()
  else goto(link)
}

const plainRow = { navigationBarTitleText: '', enablePullDownRefresh: true }

function put(page: OpenPage, mode: OpenMode) {
  if (mode === 'reLaunch') {
    changeStack('none', 0, page)
  } else if (mode === 'redirect' || stack.length >= mostPages) {
    changeStack('none', stack.length - 1, page)
  } else {
    changeStack('push', stack.length, page)
  }
}

/** What the start of the app plugs in, since it stands on navigation itself. */
const ways = {
  /** Follows a link that is no page. */
  act: async (_link: string, _mode?: string, _isTrusted?: boolean) => {},
  /** Whether the browser knows a page below the first one, and the way there. */
  hasStepOut: () => false,
  stepOut() {},
}
export function plugIn(plugged: Partial<typeof ways>) {
  Object.assign(ways, plugged)
}

/** "tel:", "https:", "copy::" ...: anything before the first "/" or "?" that ends with a colon. */
const scheme = /^[a-z][\w+.-]*:/i

/** Links that are being followed: a hurried second tap on one of them does nothing. */
const followed = new Set<string>()

/**
 * Follows any link, whether written in a page or sent by the server: a page path, an outside address or an
 * action such as "tel::" or "share::". What is neither opens nothing.
 */
export async function goto(link: string | undefined | null, mode?: string): Promise<void> {
  if (!link || followed.has(link)) return
  followed.add(link)
  try {
    await follow(link, mode)
  } finally {
    followed.delete(link)
  }
}

async function follow(link: string, mode?: string) {
  const options = getparams(link)
  const page = topPage()
  // The page on top begins anew with the link's options.
  if (options.reloadthispage === '1' && page) {
    const query = link
      .split('?')[1]
      .replace(/reloadthispage=1&?/, '')
      .replace(/&$/, '')
    return openPage(`/${page.path}?${query}`, 'redirect')
  }
  if (!mode && isMenuLink(link)) mode = 'reLaunch'
  const tellsMember = isTrusted(link)
  const filled = tellsMember ? await fillPlaceholders(link) : link
  if (!filled) return
  if (scheme.test(filled)) return ways.act(filled, mode, tellsMember)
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
  if (isRefused(answer)) return void (await alert(answer.msg))
  return withId.replace('[手机号]', answer.data?.tel ?? '')
}

/** The back office has a home of its own, for those who have logged in there. */
export function homeOf({ path }: { path: string }): string {
  const isStaffs =
    /^(admin|adminExt|pagesB\/admin)\//.test(path) && !/^admin\/index\/(index|login)$/.test(path)
  return isStaffs ? '/admin/index/index' : globalData.indexurl
}

/** Whether back leads to another page than home. After a reload the ones below are gone, but the browser still knows them. */
export const hasBelow = () => stack.length > 1 || ways.hasStepOut()

/** Back one page, which loads anew when `refresh` is true; from the last one to the home page. */
export function goback(refresh = false) {
  if (!hasBelow()) return openPage(homeOf(topPage() ?? { path: '' }), 'reLaunch')
  if (stack.length < 2) return ways.stepOut()
  closeAbove(stack.length - 2)
  if (refresh) topPage()?.getdata()
}

/**
 * Closes the topmost question or pop-up of the page on top; false when none is open. Nobody leaves while an
 * order or a payment is under way: its page has to tell how that went.
 */
export function closeLayer(): boolean {
  if (isBlocking()) return true
  const close = topPage()?.layers.at(-1)
  close?.()
  return !!close
}

/** The phone's back key. */
export function pressBack() {
  if (closeLayer()) return
  const page = topPage()
  // Another of the operator's pages, by its `id`, leads home first.
  if (stack.length < 2 && page?.row.isQuit && !page.opt.id) exitApp()
  else goback()
}
