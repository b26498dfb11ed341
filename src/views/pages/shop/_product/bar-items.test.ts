/*
 * Checks where the bar's menu items lead and which items `barItems` puts in the bar. `menuLink` is
 * tried alone with merchant 3; whole bars are compared by their texts, with a count in brackets.
 */
import { expect, it } from 'vitest'
import { barItems, menuLink } from './bar-items'
import type { DetailMenuItem, ProductAnswer } from '@/records/product-page'

// The shared pages are matched as whole strings: `/pages/shop/prolist` stays bare, while the same
// page with `?cid=2` gains `&bid=3`.
it.each([
  [1, '', 'pages/kefu/index?bid=3'],
  [1, 'contact::', 'contact::'],
  [2, '', '/pages/shop/cart'],
  [3, 'addfavorite::', undefined],
  [3, '/pagesExt/my/favorite', '/pagesExt/my/favorite?bid=3'],
  [4, '/pages/shop/prolist', '/pages/shop/prolist'],
  [4, '/pages/shop/prolist?cid=2', '/pages/shop/prolist?cid=2&bid=3'],
  [4, '/pages/shop/search?bid=1', '/pages/shop/search?bid=1'],
  [4, 'tel:0571-100', 'tel:0571-100'],
  [4, '', ''],
])('menu type %i with "%s" leads to %s', (menuType, pagePath, link) => {
  expect(menuLink({ menuType, pagePath }, 3)).toBe(link)
})

/**
 * An own menu replaces the default items altogether, so an empty list gives an empty bar.
 */
const menu = (...list: DetailMenuItem[]) => ({ shopdetail_menudata: { list } })

it.each<[string, Partial<ProductAnswer>, string?]>([
  ['客服 购物车(2) 收藏', {}],
  ['购物车(2) 收藏', {}, 'contact::'],
  ['客服 收藏', { custom: { shop_gwc_name: 1 } }],
  ['客服 篮子(2) 收藏', { custom: { shop_gwc_name: 1 }, shopset: { gwc_showst: 1, gwc_name: '篮子' } }],
  ['', menu()],
  [
    '问问 喜欢',
    menu(
      { isShow: 1, menuType: 1, useSystem: 1, text: '问问' },
      { isShow: 0, menuType: 2 },
      { isShow: '1', menuType: 3, text: '喜欢', selectedtext: '已喜欢' },
    ),
  ],
])('the bar begins with %s', (line, settings, kfurl = '/pages/kefu/index?bid=0') => {
  const answer = { product: { id: 1, name: '', pic: '', sell_price: 39 }, ...settings }
  const items = barItems(answer, { kfurl, cartnum: 2, isfavorite: false })
  expect(items.map(({ text, count }) => text + (count ? `(${count})` : '')).join(' ')).toBe(line)
})
