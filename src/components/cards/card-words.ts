/*
 * Prepares a business card for display and sharing: its titles, its fields as a list, and the link
 * with title, summary and picture.
 */
import { App, filled, isSet, t } from '@/app'
import { sendLink } from '@/components/goods/share-sheet/shared-product'
import type { BusinessCard, CardFields } from '@/records/business-card'

export const titlesOf = ({ touxian1, touxian2, touxian3 }: BusinessCard) =>
  [touxian1, touxian2, touxian3].filter((title) => !!title) as string[]

/** The fields in their order, each with its key. */
export function fieldList(fields: CardFields = {}) {
  // Empty fields drop out. The key is set after the spread, so it wins over a key inside the
  // field.
  return Object.entries(fields).flatMap(([key, field]) =>
    field ? [{ ...field, key, name: field.name ?? '' }] : [],
  )
}

/** What a card says of itself where it is shared. */
const summaryOf = ({ realname = '', touxian1, touxian2, touxian3 }: BusinessCard) =>
  [realname + filled` ${touxian1}`, touxian2, touxian3].filter(Boolean).join(',')

export function shareCard(card: BusinessCard) {
  // A card without a mid is shared under the current member's own.
  const { id, mid, sharetitle, headimg } = card
  return sendLink(
    {
      title: sharetitle || `您好，这是我的${t('名片')}，望惠存！`,
      summary: summaryOf(card),
      picture: headimg,
      path: '/pagesExt/mingpian/index',
      scene: `id_${id}`,
    },
    isSet(mid) ? mid : App.globalData.mid,
  )
}
