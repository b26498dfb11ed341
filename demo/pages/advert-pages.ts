/*
 * Maps page numbers to functions that build the answer fields of an advert page. `index` in
 * ApiIndex.ts looks the requested id up here and spreads the result over its common fields.
 */
import type { Fields } from '../ask'
import { textPage } from './blocks'

/** Pages that open with an advert, one of each kind. */
export const advertPages: Record<number, () => Fields> = {
  3: advert('开屏广告', 'banner-member.svg', { ggskip: 1 }),
  4: advert('全屏广告', 'store-river.svg', { ggcover: 1, ggskip: 1, skiptype: 2, showgg: 1 }),
  5: advert('不可跳过的广告', 'banner-camp.svg', { ggskip: 0 }),
  6: advert('首次打开的广告', 'store-tea.svg', { ggcover: 1, ggskip: 1, cishu: 0 }),
  7: advert('视频广告', 'film-tea.webm', { ggcover: 1, ggskip: 1 }),
}

/**
 * The table above calls this while the module loads, which works because function declarations are
 * hoisted; a `const` arrow here would throw.
 */
function advert(title: string, file: string, param: Fields) {
  // `param` is spread last, so page 6 replaces the default `cishu: 1` with 0.
  return () => ({
    pageinfo: { title, bgcolor: '#ffffff' },
    pagecontent: textPage('广告关闭后看到这一页。'),
    guanggaopic: `/upload/${file}`,
    guanggaourl: '/pages/shop/product?id=1',
    guanggaotype: file.endsWith('.webm') ? 2 : 1,
    guanggaoparam: { cishu: 1, ...param },
  })
}
