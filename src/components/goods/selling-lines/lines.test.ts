/*
 * Checks the table of selling lines from two sides: chosen lookups against the exact strings they
 * must give, and every line against the table of pages, so that a mistyped path fails here.
 */
import { expect, it } from 'vitest'
import { pageTable } from '@/app/page-table'
import { endpointOf, lines, linkOf, roadOf } from './lines'

it.each([
  [linkOf('yuyue', 'buy', { prodata: '1,2,3', sindex: 1 }), '/activity/yuyue/buy?prodata=1,2,3&sindex=1'],
  [linkOf('cycle', 'orderlist'), '/pagesExt/cycle/orderList'],
  // Nobody reviews what was bargained for.
  [linkOf('kanjia', 'comment', { id: 1 }), ''],
  [endpointOf('seckill', 'orderlist'), 'ApiSeckill/orderlist'],
  [endpointOf('purchaseorder', 'getproductdetail'), 'ApiShop/getproductdetail'],
])('%s', (given, expected) => expect(given).toBe(expected))

it.each(Object.entries(lines))('%s names pages that there are', (_, line) => {
  // A line without `pages` yields an empty list, which any table contains, so for it just the
  // folder check below can fail.
  const pages = Object.values('pages' in line ? line.pages : {})
  const paths = Object.keys(pageTable).map((path) => `/${path}`)
  expect(paths).toEqual(expect.arrayContaining(pages))
  // The slash keeps a folder from matching a longer name that merely begins alike.
  expect(paths.some((path) => path.startsWith(`${line.folder}/`))).toBe(true)
})

it('orders of the shop have pages and a module of their own', () => {
  expect(roadOf('shop')).toEqual({
    create: 'ApiShop/createOrder',
    list: 'ApiOrder/orderlist',
    page: '/pagesExt/order/orderlist?st=0',
    free: '/pagesExt/order/orderlist',
  })
})
