import { watch } from 'vue'
import { windowStorage } from '@/phone/storage'
import { alert, aside } from './dialogs'
import { globalData } from './global-data'
import type { Kept } from './keep-entry'
import { goto, openPage } from './navigation'
import type { OpenPage } from './open-page'
import { loadPageTable } from './page-rows'
import { stack, topPage } from './page-stack'
import { setReferrer } from './referrer'
import type { ApiAnswer } from './request'
import type { Sender } from './sender'
import { memberChanges, tellEnded } from './session'

const loginPages = ['pages/index/login', 'pages/index/reg', 'pages/index/getpwd', 'pagesB/index/getpwd']

type Effect = (answer: ApiAnswer, page?: OpenPage) => void | Promise<void>

/** Statuses by which the server steers the client; the caller never sees such an answer. */
const effects: Record<string, Effect> = {
  '-2': () => {},
  '-3': ({ url }) => goto(url, 'redirect'),
  '-4': async ({ msg, url }, page) => {
    await alert(msg)
    if (!url || page !== topPage()) return
    const cids = page?.path === 'admin/product/edit' ? `?cids=${page.opt.cids ?? ''}` : ''
    goto(url + cids, 'redirect')
  },
  '-5': async ({ msg }, page) => {
    await alert(msg)
    if (stack.length > 1) page?.goback()
  },
  '-6': async ({ msg }, page) => {
    const stopped = page?.acting ? page : undefined
    const { askForName } = await import('./authlogin')
    await askForName(msg, stopped)
  },
}

/** Logins that an answer can ask for. */
const logins: Record<string, (answer: ApiAnswer, sender: Sender) => Promise<boolean>> = {
  '-1': asMember,
  '-10': (_, sender) => logIn('/admin/index/login', sender),
}

/** The logins that pages wait for. An action goes on with the one that what was asked beside it has opened. */
const awaited = new WeakMap<OpenPage, Promise<boolean>>()

/**
 * What an answer does to the app; nothing when it is for its caller. True once somebody has logged in for it. Only
 * the page in front may be led elsewhere; `outdated` is an answer from before the last login.
 */
export function obey(answer: ApiAnswer, sender: Sender, outdated: boolean): Promise<boolean> | undefined {
  const status = String(answer.status)
  const login = status in logins && logins[status]
  if (!login && !(status in effects)) return undefined
  if (login) tellEnded()
  const { page } = sender
  if (page) page.loading = page.refreshing = false
  const isAction = sender.load === undefined
  const isIn = login && outdated && Number(globalData.mid) !== 0
  const begun = login && page && awaited.get(page)
  if (begun) return isAction ? begun : Promise.resolve(false)
  if (page === topPage() && !(page && leadsInRing(page))) {
    if (isIn && isAction) return Promise.resolve(true)
    if (isIn) page?.getdata()
    else if (login) return awaitLogin(login(answer, sender), page)
    else effects[status](answer, page)
  }
  return Promise.resolve(false)
}

function awaitLogin(login: Promise<boolean>, page?: OpenPage): Promise<boolean> {
  if (!page) return login
  awaited.set(page, login)
  const forget = () => awaited.delete(page)
  login.then((isIn) => {
    // Who has declined isn't asked once more by what was under way with it.
    if (isIn || !page.acting) forget()
    else watch(() => page.acting, forget, { once: true, flush: 'sync' })
  }, forget)
  return login
}

const longestRing = 5
/** When an empty page was led on from last, by its path. */
const ledOn = new Map<string, number[]>()

/** Answers may lead in a ring: then the page stays, and says that it wasn't opened. Whoever loads it anew tries again. */
function leadsInRing({ path, isload }: OpenPage): boolean {
  if (isload) return false
  const lately = (ledOn.get(path) ?? []).filter((time) => Date.now() - time < 10_000)
  const isRing = lately.length >= longestRing
  ledOn.set(path, isRing ? [] : [...lately, Date.now()])
  return isRing
}

async function asMember({ data, authlogin: kind }: ApiAnswer, sender: Sender): Promise<boolean> {
  setReferrer((data as { pid?: number | string } | undefined)?.pid)
  const login = '/pages/index/login'
  if (![1, 2].includes(Number(kind))) return logIn(login, sender)

  const { enterAtOnce } = await import('./authlogin')
  const missing = await enterAtOnce(sender.page)
  return missing === undefined || logIn(login, sender, missing)
}

/**
 * Opens a login page, which leads back to where it was needed. What somebody was about to do stays below it with all
 * that was typed and chosen, and goes on after the login: then the answer is true. A page that only loads gives way to
 * it, unless something has been entered there.
 */
async function logIn(login: string, { page, load }: Sender, more = ''): Promise<boolean> {
  const back = page && !loginPages.includes(page.path) ? encodeURIComponent(`/${page.path}${page.query}`) : ''
  const link = `${login}?frompage=${back}${more}`
  const isAction = page?.isload && (load === undefined || page.acting)
  if (!page || !(isAction || isBegun(page))) {
    goto(link, 'redirect')
    return false
  }
  const changes = memberChanges()
  // It has to lie on top before its end can be waited for.
  await loadPageTable()
  openPage(link)
  await aside(() => new Promise((end) => watch(() => topPage() === page || page.closed, end, { once: true })))
  const isIn = topPage() === page && changes !== memberChanges()
  // Whoever declines would be sent to the login again by the next load.
  if (!isIn && !isAction) page.goback()
  return isIn
}

/** Whether anything has been entered on the page. */
function isBegun({ key }: OpenPage): boolean {
  const kept = windowStorage.read(key) as Kept | ''
  return !!kept && Object.values(kept.entries).some((entry) => Object.keys(entry).length > 0)
}
