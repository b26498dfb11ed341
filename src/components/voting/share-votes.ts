/*
 * Opens the sharing sheet for one entrant or a whole contest. Both use the same poster endpoint,
 * but an entrant's id travels as `joinid` and a contest's as `id`.
 */
import { assumed, personName } from '@/app'
import type { OpenPage } from '@/app'
import { openSharing } from '@/components/goods/share-sheet/open-share-sheet'
import type { ContestRecord, EntrantRecord } from '@/records/vote'

/** Asks friends to vote for somebody. */
export function shareEntrant(page: OpenPage, { id, name, pic }: EntrantRecord) {
  return openSharing(page, {
    title: `${personName(name)} 请您投一票`,
    picture: pic,
    path: '/activity/toupiao/detail',
    scene: `id_${id}`,
    poster: { endpoint: assumed.votePoster, keys: { joinid: id } },
  })
}

export function shareContest(page: OpenPage, { id, name, banner }: ContestRecord) {
  // A contest without a name is shared under the page's title.
  return openSharing(page, {
    title: name || page.title,
    picture: banner,
    path: '/activity/toupiao/index',
    scene: `id_${id}`,
    poster: { endpoint: assumed.votePoster, keys: { id } },
  })
}
