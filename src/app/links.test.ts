/*
 * Checks the helpers that take links apart, and `livePath`, which leads from the old address of a
 * page to its present one. They are called directly with strings and plain objects, without
 * opening a page.
 */
import { describe, expect, it } from 'vitest'
import { getopts, getparams, resolvePath } from './links'
import { livePath } from './moved-pages'
import { pageTable } from './page-table'

it('reads a query raw', () => {
  expect(getparams('/pages/a')).toEqual({})
  expect(getparams('/pages/a?a=1&b&c=%2F')).toEqual({ a: '1', b: undefined, c: '%2F' })
})

describe('getopts', () => {
  // Pairs in `scene` overwrite an option of the same name. Of a_b_c only the first two parts
  // count, and only the first "amp;" in `frompage` is removed. The options are copied before each
  // call because `getopts` changes them in place.
  it.each([
    [{ scene: 'pid_12-id_5' }, { pid: '12', id: '5' }],
    [{ seetype: 'x', scene: 'seetype_circle' }, { seetype: 'circle' }],
    [{ scene: 'a_b_c' }, { a: 'b' }],
    [{ frompage: '/p?a=1&amp;b=2&amp;c' }, { frompage: '/p?a=1&b=2&amp;c' }],
  ])('%j gives %j', (options, expected) => expect(getopts({ ...options })).toMatchObject(expected))
})

describe('livePath', () => {
  it.each([
    ['pages/shop/buy?prodata=1,2,3', '/pagesB/shop/buy?prodata=1,2,3'],
    ['/pages/my/usercenter?a=1', '/pages/my/usercenter?a=1'],
    ['/pages/my/set', '/pagesExt/my/set'],
    ['/pages/kefu/index?bid=3', '/pagesB/kefu/index?bid=3'],
    ['/pages/form/formlog?from=/pages/form/x', '/pagesA/form/formlog?from=/pages/form/x'],
    ['activity/express/index', 'activity/express/index'],
    ['detail?id=1', 'detail?id=1'],
  ])('%s leads to %s', (link, live) => expect(livePath(link)).toBe(live))

  it('leads from every page that moved to one of the page table', () => {
    const moved = Object.keys(pageTable).filter((path) => livePath('/' + path) !== '/' + path)
    // Without this the next check would pass on an empty list, should `livePath` stop moving
    // anything.
    expect(moved.length).toBeGreaterThan(50)
    expect(moved.filter((path) => !pageTable[livePath('/' + path).slice(1)])).toEqual([])
  })
})

it('resolves links against the directory of the page', () => {
  expect(resolvePath('workerorderdetail?id=1', 'pagesExt/yueke/workerorderlist')).toBe(
    'pagesExt/yueke/workerorderdetail',
  )
  // The last part of the current path is dropped, leaving pagesB/order; ".." then takes away
  // order, and shop/buy is added.
  expect(resolvePath('../shop/buy', 'pagesB/order/list')).toBe('pagesB/shop/buy')
  expect(resolvePath('/hotel/index/buy?id=1', 'pages/a/b')).toBe('hotel/index/buy')
})
