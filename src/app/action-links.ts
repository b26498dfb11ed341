/*
 * Carries out links that stand for something to do rather than for a page of the app.
 * `followAction` finds the handler by the link's prefix, passes it the text behind that prefix,
 * and turns the failures `Refused` and `NotAvailable` into messages. Handlers that lead somewhere
 * go back through `goto` or `openPage`, so that a scanned code or an answer of the server may
 * itself be such a link. Arguments of several parts are split at "|".
 */
import { copyText } from '@/phone/clipboard'
import { pickContact } from '@/phone/contacts'
import { NotAvailable, Refused } from '@/phone/not-available'
import { callPhone } from '@/phone/outside'
import { openMiniProgram } from '@/phone/wechat'
import { offerSettings, requestPermissions } from './android-privacy'
import { alert, confirm, error, showLoading, success } from './dialogs'
import { globalData } from './global-data'
import { withQuery } from './links'
import { goto, hasPage, openMode, openPage } from './navigation'
import { loadPageTable } from './page-rows'
import { isRefused } from './refusal'
import { post, report } from './request'
import { scan } from './scan'
import { takeLaunchQuery } from './launch-query'
import { shareThisPage, webLink } from './share'
import { showMap } from './show-map'
import { watchRewardedAd } from './rewarded-ad'
import { phoneMeant } from './typed'

/**
 * `argument` lacks the prefix, `link` is the whole text with it.
 */
type Action = (argument: string, link: string, mode?: string, isTrusted?: boolean) => unknown

/** What each kind of link does with the text behind its prefix. */
const actions: Record<string, Action> = {
  'scan::': followCode,
  'share::': shareThisPage,
  'contact::': () => {},
  'tel::': call,
  'tel:': call,
  'url::': (address, link, mode) => openOutside(address, link, mode),
  'http://': openAddress,
  'https://': openAddress,
  'miniProgram::': miniProgram,
  'getmembercard::': memberCard,
  'location::': showOnMap,
  'copy::': copy,
  'rewardedVideoAd::': watchRewardedAd,
  'sendsms::': inviteBySms,
}

const miniProgramOnly = [
  'embeddedMiniProgram::',
  'channelsUserProfile::',
  'channelsLive::',
  'connectwifi::',
  'plugin-private://',
]

/**
 * The first match in the order of `actions` wins, so "tel::" has to stand before "tel:": otherwise
 * "tel::139" would give the argument ":139". Upper case matches too, and the key found is as long
 * as what the link begins with, so it can be used to cut it off.
 */
const prefixOf = (link: string) =>
  Object.keys(actions).find((start) => link.toLowerCase().startsWith(start.toLowerCase()))
const isForMiniProgram = (link: string) => miniProgramOnly.some((start) => link.startsWith(start))

/**
 * Links that are no page. Those of unknown kind ("javascript:", "data:" ...) do nothing. An outside page learns who
 * comes from a trusted link alone.
 */
export async function followAction(link: string, mode?: string, isTrusted = false) {
  const prefix = prefixOf(link)
  try {
    // Awaited, so that a handler that fails later still ends in the catch below.
    if (prefix) await actions[prefix](link.slice(prefix.length), link, mode, isTrusted)
    else if (isForMiniProgram(link)) {
      // Thrown only to be caught a few lines down, and told like a handler's own `NotAvailable`.
      throw new NotAvailable('App暂不支持此功能')
    }
  } catch (failure) {
    if (failure instanceof Refused) offerSettings()
    else if (failure instanceof NotAvailable) error(failure.message)
    else throw failure
  }
}

async function followCode() {
  const text = await scan()
  if (!text) return
  // For a web link of this app, what counts is the part behind the first "#":
  // ".../5.html#/pages/shop/product?id=3" gives "/pages/shop/product?id=3".
  const own = text.startsWith(webLink('')) && text.slice(text.indexOf('#') + 1)
  if (own) {
    takeLaunchQuery(own, globalData)
    return goto(own)
  }
  // Goods are found by what stands on their package.
  if (/^\d+$/.test(text)) return goto(`/pages/shop/prolist?keyword=${text}`)
  // `hasPage` is asked next and needs the table.
  await loadPageTable()
  // A code may lack the leading slash: "pages/shop/cart" fails the first try and is found as
  // "/pages/shop/cart".
  const page = [text, '/' + text].find((link) => link.startsWith('/') && hasPage(link))
  if (page || prefixOf(text) || isForMiniProgram(text)) await goto(page ?? text)
  else error('没有识别到可用的内容')
}

async function call(number: string) {
  // Any other result ends here without a call; for -1 `requestPermissions` has already offered the
  // settings.
  if ((await requestPermissions('CALL_PHONE')) === 1) callPhone(number)
}

function openAddress(_: string, link: string, mode?: string, isTrusted?: boolean) {
  openOutside(isTrusted ? marked(link) : link, link, mode)
}

/** Outside addresses open in the app's own web view, http and https alone. */
function openOutside(address: string, link: string, mode?: string) {
  // Reports the link as it was set, never the marked address. For "url::" the two differ as well:
  // the link keeps its prefix.
  report('ApiIndex/getCustom', { type: 'wurl_reward', tourl: link })
  // Encoded whole, so that the address's own "?", "&" and "#" stay within the one parameter.
  openPage('/pages/index/webView?url=' + encodeURIComponent(address), openMode(mode))
}

/** Tells the other side who comes, as the operator has set it. */
function marked(link: string): string {
  const { aid, mid, initdata } = globalData
  // The setting may come as 1 or "1"; when it is missing this is NaN, and neither kind applies.
  const kind = Number(initdata.encryptparamtype)
  const member = `qelvar_aid=${aid}&qelvar_mid=${mid}`
  let result = link
  if (kind === 1) result = withQuery(link, member)
  if (kind === 2 && initdata.encryptparam) {
    // `encryptparam` goes in as it is and must already be encoded: "k%2Bv=" arrives as "k%2Bv=".
    result = withQuery(link, `${member}&qelvar=${initdata.encryptparam}`)
  }
  // Added whatever the kind: with none set, "?a=1" becomes "?a=1&mid=9".
  return link.includes('ApiMpBind/mpbind') ? `${result}&mid=${mid}` : result
}

/** Pieces: name, path, account id; a piece "sendmid" asks to pass the member on. */
async function miniProgram(argument: string) {
  const pieces = argument.split('|')
  const [, path = '', account = ''] = pieces
  let opened = path
  if (pieces.includes('sendmid')) {
    const answer = await post<{ data?: { id?: number } }>('ApiMy/getmemberinfo')
    if (!answer) return
    if (isRefused(answer, '1')) return alert('登录失败')
    // Without a path or a positive id, the path is opened as it was given.
    if (path && Number(answer.data?.id) > 0) opened = withQuery(path, `othermid=${answer.data!.id}`)
  }
  await openMiniProgram(account, opened)
}

async function memberCard() {
  const answer = await post<{ ret_url?: string }>('ApiCoupon/getmembercardparam', { card_id: '' })
  if (!answer) return
  if (isRefused(answer)) await alert(answer.msg)
  else await goto(answer.ret_url)
}

function showOnMap(argument: string) {
  const [name, point = ''] = argument.split('|')
  // Longitude comes first: "Shop|116.4,39.9" gives longitude "116.4" and latitude "39.9", both
  // still strings.
  const [longitude, latitude] = point.split(',')
  showMap({ latitude, longitude, name, address: name })
}

async function copy(argument: string) {
  const [text, message] = argument.split('|')
  // A failed copy is told in any case, a successful one only if the link brings a message; just
  // the plain "复制成功" does without an alert.
  if (!(await copyText(text))) error('复制失败')
  else if (message === '复制成功') error(message)
  else if (message) await alert(message)
}

async function inviteBySms(argument: string) {
  const [tmpl, link] = argument.split('|')
  const contact = await pickContact()
  if (!contact) return
  const tel = phoneMeant(contact.tel)
  if (!tel) return alert('未获取到手机号')
  // Shows the number as `phoneMeant` made it out, which is the one that is sent, so the member can
  // still stop a wrong one.
  if (!(await confirm(`确定要给${contact.name}(${tel})发送短信吗?`))) return
  const answer = await showLoading(() => post('ApiIndex/sendsmsurl', { tel, tmpl, link }))
  if (!answer) return
  if (isRefused(answer)) await alert(answer.msg)
  else success(answer.msg)
}
