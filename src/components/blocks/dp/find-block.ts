import type { Component } from 'vue'
import { App, toList } from '@/app'
import type { PageBlock } from '@/records/page-block'

/** Blocks of nearly every page come with the app. */
const everyday = import.meta.glob<Component>(
  '../dp-{banner,business,coupon,hotspot,menu,notice,picture,product,search,seckill,text,title}.vue',
  { eager: true, import: 'default' },
)

/** "../dp-form-log.vue" is the block "formlog". */
const tempOf = (file: string) =>
  file
    .split('/')
    .at(-1)!
    .replace(/^dp-|\.vue$|-/g, '')

/** A block that nobody has is known to be nothing. */
const known = new Map<string, Component | undefined>()
for (const [file, block] of Object.entries(everyday)) known.set(tempOf(file), block)

/** The blocks, also of the JSON text in which products keep their description. */
export function blocksOf(content?: PageBlock[] | string | null): PageBlock[] {
  const given = toList(typeof content === 'string' ? App.parseJSON<PageBlock[]>(content) : content)
  return given.filter((block) => block?.temp)
}

/** The component of a block type; nothing while its code is not there, and for an unknown type. */
export function findBlock(temp: string): Component | undefined {
  return known.get(temp)
}

/** Fetches what these blocks lack, all at once; nothing when everything is there. */
export function loadBlocks(temps: string[]) {
  const lacks = (temp: string) => !known.has(temp)
  const firstGap = temps.findIndex(lacks)
  if (firstGap < 0) return undefined
  return { firstGap, ended: loadOthers(new Set(temps.filter(lacks))) }
}

/** A block whose code is lost on the way leaves its place empty, as an unknown one does. */
async function loadOthers(temps: Set<string>) {
  const list = await import('./other-blocks').catch(() => undefined)
  if (!list) return
  const files = new Map(Object.entries(list.others).map(([file, load]) => [tempOf(file), load]))
  await Promise.allSettled(
    [...temps].map(async (temp) => known.set(temp, (await files.get(temp)?.())?.default)),
  )
}
