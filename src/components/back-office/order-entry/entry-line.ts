import { toNumber } from '@/app'
import type { EntryLine } from '@/records/entry-cart'

/** A line as carts show it, and as the server takes its changes. */
export function cartLine({ id, num, product, guige }: EntryLine) {
  return {
    id,
    num: toNumber(num),
    name: product?.name ?? '',
    pic: guige?.pic || product?.pic || '',
    ggname: guige?.name === '默认规格' ? '' : (guige?.name ?? ''),
    sell_price: guige?.sell_price,
    proid: guige?.proid ?? product?.id,
    ggid: guige?.id,
  }
}
