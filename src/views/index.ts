import type { Component } from 'vue'
import Home from './pages/index/index.vue'

type Load = () => Promise<{ default: Component }>

/** Every page lies at its own path; folders with a leading "_" hold the parts of one page. */
const files = import.meta.glob<{ default: Component }>([
  './**/*.vue',
  '!./**/_*/**',
  '!./pages/index/index.vue',
])
const unknown: Load = () => import('@/components/empty-page/empty-page.vue')

/** Nearly every visit begins at the home page, so its code comes with the app. */
const loaded = new Map<string, Component>([['pages/index/index', Home]])

/** The page's component, at once when its code is there. */
export function findView(path: string): Component | undefined {
  return loaded.get(path)
}

export async function loadView(path: string): Promise<Component> {
  const load = (files[`./${path}.vue`] as Load | undefined) ?? unknown
  const view = (await load()).default
  loaded.set(path, view)
  return view
}
