/*
 * Hands out the purchase endpoints that teamShop builds for the luckycollage activity.
 */
import { teamShop } from './team-shop'

const shop = teamShop('luckycollage')

export const { buy, createOrder, orderlist, orderdetail, closeOrder, delOrder } = shop
export const { orderCollect, refund, comment, commentlist } = shop
