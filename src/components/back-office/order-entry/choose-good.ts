import { App, type OpenPage } from '@/app'
import { openBuydialog } from '@/components/goods/buydialog/open-buydialog'
import type { ProductDetail, ProductRecord } from '@/records/product'

/** What holds the staff back themselves as customers, and their own prescriptions, don't count for somebody else. */
const forOthers = ({ product, ...detail }: ProductDetail): ProductDetail => ({
  ...detail,
  product: { ...product, product_type: 0, limitdata: undefined },
})

/** What comes into the store isn't held by what is there. */
function incoming({ product, guigelist = {}, ...detail }: ProductDetail): ProductDetail {
  const free = { stock: undefined, limit_start: 0 }
  const specs = Object.entries(guigelist).map(([ks, spec]) => [ks, { ...spec, ...free }])
  return {
    ...detail,
    product: { ...product, ...free, perlimitdan: 0 },
    guigelist: Object.fromEntries(specs) as ProductDetail['guigelist'],
  }
}

/** Lets the staff choose specification and quantity of a product, for a customer or, with `stocks`, for their stock. */
export function chooseGood(page: OpenPage, { id }: ProductRecord, stocks = false) {
  const read = (detail: ProductDetail) => (stocks ? incoming(forOthers(detail)) : forOthers(detail))
  const contact = () => App.error('该商品还没有定价')
  return openBuydialog(page, { proid: id, btntype: 1, needaddcart: false, read, contact })
}

/** A product as a page takes it that has sent the staff to choose one. */
export const handedGood = ({ id, name, pic }: ProductRecord) => ({ id, name, pic, give_num: 1 })
