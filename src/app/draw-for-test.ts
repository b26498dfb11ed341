import { Popup } from 'vant'
import { createApp, h, provide, type Component } from 'vue'
import { createPage } from './open-page'
import { pageKey } from './this-page'

/** A page that leads nowhere. */
export function pageForTest() {
  const row = { navigationBarTitleText: '', enablePullDownRefresh: true }
  return createPage('pages/index/main', '', row, { goto() {}, goback() {} })
}

/** Draws a component in a page of its own, without the app around it. */
export function drawForTest(component: Component, props: object): HTMLElement {
  const page = pageForTest()
  const screen = document.createElement('div')
  const host = {
    setup() {
      provide(pageKey, page)
      return () => h(component, props)
    },
  }
  createApp(host).use(Popup).mount(screen)
  return screen
}
