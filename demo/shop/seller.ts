import type { Fields } from '../ask'
import { merchants } from './goods'

/** The merchant with this id; the operator's own shop with 0. */
export function sellerOf(bid: number, root: string): Fields {
  const merchant = merchants.find(({ id }) => id === bid)
  if (merchant) return { ...merchant, logo: `${root}/upload/${merchant.logo}` }
  return {
    id: 0,
    name: '小满生活',
    logo: `${root}/upload/logo-home.svg`,
    desc: '把日子过成喜欢的样子',
    tel: '0571-00000100',
  }
}
