import { App } from '@/app'
import { shareLink, webLink } from '@/app/share'
import type { ProductRecord } from '@/records/product'

/** What a friend sees of the shared thing, and where the link leads. */
export interface SharedLink {
  title: string
  summary?: string
  picture?: string
  /** The page that shows it, and by what that page finds it: "id_7". */
  path: string
  scene?: string
}

export interface Shared extends SharedLink {
  /** Draws its poster. */
  poster: { endpoint: string; keys: object }
  /** It has gone out, as a link or as a poster. */
  shared?: (as: 'link' | 'poster') => void
}

type SharedProduct = Pick<ProductRecord, 'id' | 'name' | 'pic' | 'sharetitle' | 'sharedesc' | 'sellpoint'>

/** A product of the shop, in the words that the seller has for it. */
export function ofProduct({ id, name, pic, sellpoint, sharetitle, sharedesc }: SharedProduct): Shared {
  return {
    title: sharetitle || name,
    summary: sharedesc || sellpoint,
    picture: pic,
    path: '/pages/shop/product',
    scene: `id_${id}`,
    poster: { endpoint: 'ApiShop/getposter', keys: { proid: id } },
  }
}

/** The link tells who has shared it: the member, unless it is in somebody else's name. */
export function sendLink(
  { title, summary = '', picture = '', path, scene }: SharedLink,
  mid: unknown = App.globalData.mid,
) {
  const keys = [...(scene ? [scene] : []), `pid_${mid}`].join('-')
  const shared = { title, summary, picture, link: webLink(`${path}?scene=${keys}`) }
  // The operator may have words for all such pages, and for this one.
  return shareLink(shared, [path, `${path}?${scene?.replace('_', '=')}`])
}
