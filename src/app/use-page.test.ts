import { createApp, h, nextTick, provide } from 'vue'
import { expect, it } from 'vitest'
import { drawForTest } from './draw-for-test'
import { goback, openPage } from './navigation'
import type { OpenPage } from './open-page'
import { stack } from './page-stack'
import { onHide, pageKey, thisPage, useLoad, usePage } from './use-page'

it('tells a page that it is hidden, also when it closes', async () => {
  const heard: string[] = []
  const content = {
    setup() {
      const { path } = thisPage()
      onHide(() => heard.push(path))
      return () => null
    },
  }
  const host = (page: OpenPage) => ({
    setup() {
      provide(pageKey, page)
      return () => h(content)
    },
  })
  const hosts = new Map<OpenPage, object>()
  const hostOf = (page: OpenPage) => hosts.get(page) ?? hosts.set(page, host(page)).get(page)!

  openPage('/pages/index/index', 'reLaunch')
  createApp(() => stack.map((page) => h(hostOf(page), { key: page.key }))).mount('body')
  openPage('/pages/shop/search')
  await nextTick()
  expect(heard).toEqual(['pages/index/index'])
  goback()
  await nextTick()
  expect(heard).toEqual(['pages/index/index', 'pages/shop/search'])
})

it('loads a page with what its parts ask for', () => {
  const asked: string[] = []
  const part = {
    setup() {
      useLoad(() => asked.push('part'))
      return () => null
    },
  }
  const content = {
    setup() {
      usePage(() => asked.push('page'))
      return () => h(part)
    },
  }
  drawForTest(content, {})
  expect(asked).toEqual(['page', 'part'])
})
