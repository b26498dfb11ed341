import { toList } from '@/app'
import { trustLinks } from '@/app/trusted-links'
import type { PageBlock } from '@/records/page-block'
import { blocksOf } from './find-block'

interface Design {
  pagecontent?: PageBlock[] | string | null
  /** The advert over the page. */
  guanggaourl?: string
}

/** What the operator has arranged themselves, and no merchant, may tell the hosts that it leads to who comes. */
export function trustDesign({ pagecontent, guanggaourl }: Design) {
  trustLinks([guanggaourl, ...blocksOf(pagecontent).flatMap(linksOf)])
}

/** Where a block and its items lead. */
function linksOf({ params, data }: PageBlock): (string | undefined)[] {
  const places = [params, ...toList(data as unknown[])] as (
    { hrefurl?: string; richurl?: string } | undefined
  )[]
  return places.flatMap((place) => [place?.hrefurl, place?.richurl])
}
