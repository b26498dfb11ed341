import { pageOf, sortedAs, type Ask, type Endpoint } from '../ask'
import { oneOfMember } from '../records'
import { dishRow } from '../restaurant/dish'
import { dishes } from '../restaurant/dishes'
import { nearestFirst } from './distance'
import { merchantRow } from './merchant-rows'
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

/** The merchant whose customer a member is. */
const own = oneOfMember(() => ({ bid: 0 }))

/** Merchants near the member, sorted as they like; with the type "buylog" they can make one of them their own. */
export function blist(ask: Ask) {
  const { keyword = '', cid, type } = ask.data
  const found = nearestFirst(
    allMerchants.filter((merchant) => isIn(merchant, cid) && merchant.name.includes(keyword)),
    ask,
  )
  const datalist = sortedAs(found, ask, ['sales', 'comment_score']).map(
    ({ distance: juli, ...merchant }) => ({
      ...merchantRow(merchant),
      juli,
      restaurantProlist: dishes
        .filter(({ bid, stock, meal }) => bid === merchant.id && stock !== 0 && !meal)
        .slice(0, 6)
        .map(dishRow),
    }),
  )
  return {
    status: 1,
    datalist: pageOf(datalist, ask),
    clist: merchantCategories,
    ...(type === 'buylog' && { setfirstbuy: 1, firstbuy_bid: own.of(ask).bid }),
  }
}

export function setfirstbuy(ask: Ask) {
  own.of(ask).bid = Number(ask.data.bid)
  return { status: 1, msg: '设置成功' }
}
