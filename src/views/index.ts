import type { Component } from 'vue'
import { loadPage } from './load-page'
import Home from './pages/index/index.vue'

/** Nearly every visit begins at the home page, so its code comes with the app. */
const loaded = new Map<string, Component>([['pages/index/index', Home]])

/** The page's component, at once when its code is there. */
export function findView(path: string): Component | undefined {
  return loaded.get(path)
}

export async function loadView(path: string): Promise<Component> {
  const { default: view } = (await loadPage(path)) ?? (await import('@/components/frame/empty-page.vue'))
  loaded.set(path, view)
  return view
}
