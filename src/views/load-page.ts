import type { Component } from 'vue'

type Files = Record<string, () => Promise<unknown>>

/**
 * Every page but the first lies at its own path; folders with a leading "_" hold the parts of one page. Each folder
 * lists its pages by itself, since a visit that begins at a link waits for one of these lists.
 */
const folders = import.meta.glob<{ files: Files }>('./*/files.ts')

/** Fetches the code of a page; nothing when there is none. */
export async function loadPage(path: string) {
  const [folder] = path.split('/', 1)
  const list = await folders[`./${folder}/files.ts`]?.()
  const file = list?.files[`.${path.slice(folder.length)}.vue`]
  return file?.() as Promise<{ default: Component }> | undefined
}

/** What a page of any folder needs to be found at once. */
export const loadLists = () => Promise.all(Object.values(folders).map((list) => list()))
