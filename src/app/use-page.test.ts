import { createApp, defineComponent, h, nextTick, provide } from 'vue'
import { expect, it } from 'vitest'
import { globalData } from './global-data'
import { goback } from './navigation'
import { openPage, stack, topPage } from './page-stack'
import type { OpenPage } from './open-page'
import { onHide, pageKey } from './use-page'

it('tells a page that it is hidden, also when it closes', async () => {
  globalData.isinit = true
  const heard: string[] = []
  const Content = defineComponent(() => {
    const path = topPage()!.path
    onHide(() => heard.push(path))
    return () => null
  })
  const Host = defineComponent<{ page: OpenPage }>(
    ({ page }) => {
      provide(pageKey, page)
      return () => h(Content)
    },
    { props: ['page'] },
  )
  openPage('/pages/index/index', 'reLaunch')
  createApp({ render: () => stack.map((page) => h(Host, { page, key: page.key })) }).mount(
    document.createElement('div'),
  )
  openPage('/pages/shop/search')
  await nextTick()
  expect(heard).toEqual(['pages/index/index'])
  goback()
  await nextTick()
  expect(heard).toEqual(['pages/index/index', 'pages/shop/search'])
})
