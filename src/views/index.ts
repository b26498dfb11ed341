import type { Component } from 'vue'

type Load = () => Promise<{ default: Component }>

/** Every page lies at its own path; folders with a leading "_" hold the parts of one page. */
const files = import.meta.glob<{ default: Component }>(['./**/*.vue', '!./**/_*/**'])
const unknown: Load = () => import('@/components/empty-page/empty-page.vue')

export async function findView(path: string): Promise<Component> {
  const load = (files[`./${path}.vue`] as Load | undefined) ?? unknown
  return (await load()).default
}
