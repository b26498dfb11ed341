import { copyText } from '@/phone/clipboard'
import { NotAvailable } from '@/phone/not-available'
import { shareToWechat, type SharedPage } from '@/phone/wechat'
import { chooseItem, error } from './dialogs'
import { globalData } from './global-data'
import { withQuery } from './links'
import type { OpenPage } from './open-page'
import { topPage } from './page-stack'
import { isOn } from './values'

/** What a page is shared with; every part has a default. */
interface ShareContent {
  title?: string
  desc?: string
  pic?: string
  /** A link or page path that takes the place of the page itself. */
  link?: string
}

function isMember(): boolean {
  return Number(globalData.mid) !== 0
}

/** The address under which a web browser opens `path` in this operator's app. */
export function webLink(path: string): string {
  return `${globalData.pre_url}/h5/${globalData.aid}.html#${path}`
}

/**
 * The path of a page with its options and the sharing member in one `scene` key: whoever sends a page on does so in their
 * own name, not in that of who has sent it to them. What wouldn't survive there stands beside it.
 */
export function sharepath({ path, opt }: OpenPage): string {
  const options = Object.entries(opt).filter(([key]) => !['pid', 'scene', 't'].includes(key))
  const isPlain = ([key, value]: [string, string]) => !/[-_]/.test(key + value)
  const pairs = options.filter(isPlain).map(([key, value]) => `${key}_${value}`)
  if (isMember()) pairs.push(`pid_${globalData.mid}`)
  const scene = pairs.length ? [`scene=${pairs.join('-')}`, `t=${Math.floor(Date.now() / 1000)}`] : []
  const others = options.filter((option) => !isPlain(option)).map((option) => option.join('='))
  return [...scene, ...others].reduce(withQuery, '/' + path)
}

/** What a page is shared with once the operator's settings for its path have had their say. */
function _sharewx(page: OpenPage, content: ShareContent = {}) {
  const route = '/' + page.path
  const idKey = ['id', 'cid', 'gid', 'bid'].find((key) => page.opt[key])
  const pageKey = idKey ? `${route}?${idKey}=${page.opt[idKey]}` : route
  const result = { ...content }
  for (const entry of globalData.initdata.sharelist ?? []) {
    if (entry.indexurl !== (isOn(entry.is_rootpath) ? route : pageKey)) continue
    Object.assign(result, { title: entry.title, desc: entry.desc, pic: entry.pic, link: entry.url })
  }
  return {
    title: result.title || globalData.initdata.name || '',
    desc: result.desc || globalData.initdata.desc || '',
    path: result.link ? withReferrer(result.link) : sharepath(page),
    imageUrl: result.pic || globalData.initdata.logo || '',
  }
}

function withReferrer(link: string): string {
  const path = link.indexOf('#') > 0 ? link.slice(link.indexOf('#') + 1) : link
  if (!isMember() || link.includes('scene')) return path
  return withQuery(path, `scene=pid_${globalData.mid}&t=${Math.floor(Date.now() / 1000)}`)
}

/** Asks where to and shares the page on top, in the operator's words where there are some for it. */
export async function shareThisPage() {
  const page = topPage()
  if (!page) return
  const { title, desc, path, imageUrl } = _sharewx(page)
  const link = path.startsWith('/') ? webLink(path) : path
  await shareLink({ title, summary: desc, picture: imageUrl, link })
}

/**
 * Asks where to and shares a web page, in the operator's words where there are some for one of its `places`. With
 * `copied`, which is said then, the link can be copied as well; `note` stands over the choice. True: it has been handed
 * to WeChat.
 */
export async function shareLink(
  content: SharedPage,
  places?: string[],
  { copied, note }: { copied?: string; note?: string } = {},
): Promise<boolean> {
  const ways = ['发送给微信好友', '分享到微信朋友圈', ...(copied ? ['复制链接'] : [])]
  const target = await chooseItem(ways, note)
  if (target === 2) error((await copyText(content.link)) ? copied : '复制失败')
  if (target === undefined || target === 2) return false
  try {
    await shareToWechat(target === 0 ? 'chat' : 'moments', inOwnWords(content, places))
    return true
  } catch (failure) {
    if (!(failure instanceof NotAvailable)) throw failure
    error(failure.message)
    return false
  }
}

/** The last entry for the page wins. */
export function inOwnWords(content: SharedPage, places: string[] = []): SharedPage {
  const entry = globalData.initdata.sharelist?.findLast(({ indexurl = '' }) => places.includes(indexurl))
  if (!entry) return content
  const { title = '', desc = '', pic = '', url } = entry
  const link = url && withMember(url.startsWith('/') ? webLink(url) : url)
  return { title, summary: desc, picture: pic, link: link || content.link }
}

function withMember(link: string): string {
  return isMember() ? withQuery(link, `pid=${globalData.mid}`) : link
}
