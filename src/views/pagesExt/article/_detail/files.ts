import { App, isOn, same, type OpenPage } from '@/app'
import type { ArticleDetail, ArticleResource } from '@/records/article'

const kinds: Record<string, string> = { mp4: 'mp4', mp3: 'mp3' }
// The platform also writes "jepg".
for (const ending of ['png', 'jpg', 'jpeg', 'jepg', 'gif', 'webp']) kinds[ending] = 'png'

/** The page that shows a file of an article, or why there is none; nothing for what the app can't show. */
export function wayTo(
  { url, name = '', type = '' }: ArticleResource,
  article: ArticleDetail,
): { link?: string; refusal?: string } {
  if (same(article.is_look_resource, 0)) return { refusal: '请升级会员后查看' }
  if (same(article.is_have, 0)) return { refusal: '请先获取资源' }
  if (!url) return { refusal: '打开文件失败' }
  const kind = kinds[type.toLowerCase()]
  if (!kind) return {}
  const auth = article.is_download_resource ?? ''
  const [address, title] = [url, name].map(encodeURIComponent)
  return { link: `/pagesExt/article/show?type=${kind}&url=${address}&auth=${auth}&name=${title}` }
}

export function openFile(page: OpenPage, file: ArticleResource, article: ArticleDetail) {
  const { link, refusal } = wayTo(file, article)
  if (refusal) App.alert(refusal)
  else if (link) page.goto(link)
  // The phone's browser shows documents that the app doesn't, where they may be kept.
  else if (isOn(article.is_download_resource)) App.saveFile(file.url)
  else App.error('暂不支持查看该文件')
}
