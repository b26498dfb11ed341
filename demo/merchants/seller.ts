import type { Fields } from '../ask'
import { merchants } from '../goods/goods'

/** The merchant with this id; the operator's own shop with 0. */
export function sellerOf(bid: number): Fields {
  const merchant = merchants.find(({ id }) => id === bid)
  if (merchant) return { ...merchant, logo: `/upload/${merchant.logo}` }
  return {
    id: 0,
    name: '小满生活',
    logo: '/upload/logo-home.svg',
    desc: '把日子过成喜欢的样子',
    tel: '0571-00000100',
  }
}
