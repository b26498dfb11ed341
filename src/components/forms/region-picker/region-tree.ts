import { App } from '@/app'
import { exchange } from '@/phone/http'

export interface Region {
  text: string
  value: string
  children?: Region[]
}

/** Some lists name the regions inside of one otherwise. */
type Sent = Omit<Region, 'children'> & { children?: Sent[]; sub_list?: Sent[] }

const trees = new Map<string, Promise<Region[]>>()

/** A region list of the site, fetched once; a failed one is asked for again the next time. */
export function regionTree(file = 'area.json'): Promise<Region[]> {
  const known = trees.get(file)
  if (known) return known
  const tree = exchange('GET', `${App.globalData.pre_url}/static/${file}`).then((text) => {
    const regions = App.parseJSON<Sent[]>(text)
    if (!Array.isArray(regions)) throw new Error('No region list')
    return regions.map(readRegion)
  })
  trees.set(file, tree)
  tree.catch(() => trees.delete(file))
  return tree
}

function readRegion({ text, value, children, sub_list }: Sent): Region {
  const inside = children ?? sub_list
  return inside?.length ? { text, value, children: inside.map(readRegion) } : { text, value }
}

/** The first levels of the tree alone. */
export function downTo(depth: number, regions: Region[]): Region[] {
  return regions.map(({ children, ...region }) =>
    depth > 1 && children ? { ...region, children: downTo(depth - 1, children) } : region,
  )
}

export const everywhere = '全部'

/** With a choice on each level that takes all of it. */
export function withEverywhere(regions: Region[]): Region[] {
  const inside = regions.map(({ children, ...region }) =>
    children ? { ...region, children: withEverywhere(children) } : region,
  )
  return [{ text: everywhere, value: '0' }, ...inside]
}
