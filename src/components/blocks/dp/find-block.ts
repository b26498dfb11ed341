import type { Component } from 'vue'
import { App, toList } from '@/app'
import type { PageBlock, PictureItem } from '@/records/page-block'

type File = { default: Component }

/** Blocks of nearly every page come with the app. */
const everyday = import.meta.glob<File>(
  '../dp-{banner,business,coupon,hotspot,menu,notice,picture,product,search,seckill,text,title}.vue',
  { eager: true },
)
/** The others when a page has them. */
const others = import.meta.glob<File>([
  '../dp-*.vue',
  '../dp-*/dp-*.vue',
  '!../dp-{banner,business,coupon,hotspot,menu,notice,picture,product,search,seckill,text,title}.vue',
])

/** "../dp-form-log.vue" is the block "formlog". */
const tempOf = (file: string) =>
  file
    .split('/')
    .at(-1)!
    .replace(/^dp-|\.vue$|-/g, '')

const known = new Map<string, Component>()
const files = new Map<string, () => Promise<File>>()
for (const [file, { default: block }] of Object.entries(everyday)) known.set(tempOf(file), block)
for (const [file, load] of Object.entries(others)) files.set(tempOf(file), load)

/** The blocks, also of the JSON text in which products keep their description. */
export function blocksOf(content?: PageBlock[] | string | null): PageBlock[] {
  const given = toList(typeof content === 'string' ? App.parseJSON<PageBlock[]>(content) : content)
  return given.filter((block) => block?.temp)
}

/** Where a block and its items lead. */
export function linksOf({ params, data }: PageBlock): (string | undefined)[] {
  return [params, ...toList(data as unknown[])].map((item) => (item as PictureItem | undefined)?.hrefurl)
}

/** The component of a block type; nothing while its code is not there, and for an unknown type. */
export function findBlock(temp: string): Component | undefined {
  return known.get(temp)
}

/** Fetches what these blocks lack, all at once; nothing when everything is there. */
export function loadBlocks(temps: string[]) {
  const lacks = (temp: string) => !known.has(temp) && files.has(temp)
  const firstGap = temps.findIndex(lacks)
  if (firstGap < 0) return undefined
  // A block whose code is lost on the way leaves its place empty, as an unknown one does.
  const ended = Promise.allSettled(
    [...new Set(temps.filter(lacks))].map(async (temp) =>
      known.set(temp, (await files.get(temp)!()).default),
    ),
  )
  return { firstGap, ended }
}
