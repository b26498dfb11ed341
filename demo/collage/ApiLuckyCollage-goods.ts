/*
 * Hands out the goods endpoints bound to luckycollage, prolist under two names.
 */
import { teamGoods } from './team-goods'

export { addfavorite } from '../goods/ApiShop-product'
export const { classify, prolist, product, team, getposter } = teamGoods('luckycollage')
export const getprolist = prolist
