/*
 * Checks that an entry comes back when a page opens again under the same key, and that it is gone
 * after the page closes, the member changes or somebody logs in. `open` makes the page, and `show`
 * mounts a small component on it and plays the first answer. Entries are stored by a watcher, so
 * the tests wait for `nextTick` between entering something and looking at storage or opening the
 * page again.
 */
import { expect, it } from 'vitest'
import { createApp, h, nextTick, reactive, type App as VueApp } from 'vue'
import { createPage, type OpenPage } from './open-page'
import { globalData } from './global-data'
import { keepEntry } from './keep-entry'
import { tellLogin } from './session'
import { pageKey } from './this-page'

const row = { navigationBarTitleText: '', enablePullDownRefresh: true }
const open = (key: string) => createPage('pagesB/shop/buy', '', row, { goto() {}, goback() {} }, key)

/** The page as one run of the app shows it, with what the server proposes. */
async function show(page: OpenPage, proposed: object): Promise<Record<string, unknown>> {
  const entry = reactive({ note: '', shops: { 4: { way: 1 } }, pwd: '', card: '', ...proposed })
  const app: VueApp = createApp({
    setup() {
      // Most pages keep more than one.
      keepEntry('contact', reactive({}))
      keepEntry('choice', entry)
      return () => h('i')
    },
  })
  app.provide(pageKey, page).mount(document.createElement('div'))
  // `keepEntry` waits for this flag with a synchronous watcher, so what was kept is filled in
  // before the next line runs.
  page.isload = true
  await nextTick()
  return entry
}

it('brings back what was entered, and nothing else, until the page closes', async () => {
  globalData.mid = 7
  const first = await show(open('a'), { tel: '138' })
  // `pwd` is left out for its name, `card` for its value: without spaces it is 16 digits, and 12
  // or more count as a card number.
  Object.assign(first, { note: '花生过敏', pwd: 'secret1', card: '6222 0212 3456 7890' })
  Object.assign(first.shops as object, { 4: { way: 2 } })
  await nextTick()
  expect(JSON.stringify({ ...sessionStorage })).not.toMatch(/secret1|6222/)

  const again = open('a')
  // `tel` was never touched, so the new proposal 139 wins over 138. `shops` was touched and kept
  // as { 4: { way: 2 } }; it is merged key by key, so shop 4 gets way 2 back and the newly
  // proposed shop 5 stays.
  const entry = await show(again, { tel: '139', shops: { 4: { way: 1 }, 5: { way: 1 } } })
  expect(entry).toMatchObject({
    note: '花生过敏',
    tel: '139',
    pwd: '',
    card: '',
    shops: { 4: { way: 2 }, 5: { way: 1 } },
  })
  expect((await show(open('b'), {})).note).toBe('')

  again.close()
  expect((await show(open('a'), {})).note).toBe('')
})

it.each<[string, () => void]>([
  ['another member', () => (globalData.mid = 8)],
  ['the next at the same till', tellLogin],
])('tells nothing to %s', async (_, change) => {
  globalData.mid = 7
  const entry = await show(open('c'), {})
  entry.note = '花生过敏'
  await nextTick()
  change()
  expect((await show(open('c'), {})).note).toBe('')
})
