import { pageOf, type Endpoint } from '../ask'
import { nearestFirst } from './distance'
import { allMerchants, merchantCategories, type Merchant } from './merchants'

const isIn = ({ cid }: Merchant, wanted: unknown) => !Number(wanted) || cid === Number(wanted)

/** Asked for nothing it answers the categories, else the merchants of one. */
export const clist: Endpoint = {
  get: () => ({ status: 1, clist: merchantCategories }),
  post(ask) {
    const found = nearestFirst(
      allMerchants.filter((merchant) => isIn(merchant, ask.data.cid)),
      ask,
    )
    const data = found.map(({ distance: juli, ...merchant }) => ({ ...merchant, juli }))
    return { status: 1, data: pageOf(data, ask), show_business_tel: 1 }
  },
}
