import { alert, success } from './dialogs'
import { globalData } from './global-data'
import { goto } from './navigation'
import type { OpenPage } from './open-page'
import { stack, topPage } from './page-stack'
import { setReferrer } from './referrer'
import type { ApiAnswer } from './request'

const loginPages = ['pages/index/login', 'pages/index/reg', 'pages/index/getpwd', 'pagesB/index/getpwd']

type Effect = (answer: ApiAnswer, page?: OpenPage) => void | Promise<void>

/** Statuses by which the server steers the client; the caller never sees such an answer. */
const effects: Record<string, Effect> = {
  '-1': needLogin,
  '-10': () => goto('/admin/index/login', 'redirect'),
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
  '-6': async ({ msg }) => {
    await alert(msg)
    goto('/pages/index/login?frompage=/pages/my/usercenter&logintype=5&checknickname=1', 'reLaunch')
  },
}

export function hasControlStatus({ status }: ApiAnswer): boolean {
  return String(status) in effects
}

/** Only the page in front may be led elsewhere; `outdated` is an answer from before the last login. */
export function obey(answer: ApiAnswer, page: OpenPage | undefined, outdated: boolean) {
  if (page) page.loading = page.refreshing = false
  if (page !== topPage()) return
  if (outdated && String(answer.status) === '-1' && Number(globalData.mid) !== 0) page?.getdata()
  else effects[String(answer.status)](answer, page)
}

async function needLogin({ data, authlogin: kind }: ApiAnswer, page?: OpenPage) {
  setReferrer((data as { pid?: number | string } | undefined)?.pid)
  const back = page && !loginPages.includes(page.path) ? encodeURIComponent(`/${page.path}${page.query}`) : ''
  const login = `/pages/index/login?frompage=${back}`
  if (![1, 2].includes(Number(kind))) return goto(login, 'reLaunch')

  const { authlogin } = await import('./authlogin')
  const answer = await authlogin()
  if (!answer) return
  if (Number(answer.status) === 1) {
    if (answer.msg) success(answer.msg)
    page?.getdata()
  } else {
    goto(Number(answer.status) === 2 ? `${login}&logintype=4&login_bind=1` : login, 'reLaunch')
  }
}
