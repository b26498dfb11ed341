import { isOn, same, toNumber } from '@/app'
import type { ShortVideo, VideoProduct } from '@/records/short-video'

const shopLink = (id: unknown) => `/pages/shop/product?id=${id}`

/** The product that stands out among those of a video; a bag is shown with all its gifts. */
export function featuredLink({ proid, probid, protype }: ShortVideo): string {
  return protype === 'gift_bag' ? `/pagesA/giftbag/list?gbid=${proid}&bid=${probid ?? 0}` : shopLink(proid)
}

export function productLink({ id, type, gbid, bid }: VideoProduct): string {
  return type === 'gift_bag' ? `/pagesA/giftbag/detail?id=${id}&gbid=${gbid}&bid=${bid ?? 0}` : shopLink(id)
}

/** The only product of a video needs no list. A bag has one, where it is bought. */
export function onlyLink(video: ShortVideo): string | undefined {
  const isOnly = same(video.pronum, 1) && toNumber(video.proid) > 0 && video.protype === 'shop'
  return isOnly ? shopLink(video.proid) : undefined
}

export const canComment = ({ comment }: ShortVideo) => isOn(comment)
export const hasProducts = ({ pronum }: ShortVideo) => toNumber(pronum) > 0
