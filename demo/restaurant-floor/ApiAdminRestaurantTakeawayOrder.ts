/*
 * Gives staff the endpoints for takeaway orders, where `setst` lets an order leave the kitchen.
 * The list and the details also carry the flag for checking codes.
 */
import type { Ask } from '../ask'
import { leaveKitchen, takeawayLine } from '../restaurant/orders'
import { mealEndpoints } from './meals'

const endpoints = mealEndpoints(takeawayLine, leaveKitchen)

/** What guests fetch is checked by its code. */
const verified = (answer: (ask: Ask) => object) => (ask: Ask) => ({
  ...answer(ask),
  goods_hexiao_status: true,
})

export const index = verified(endpoints.index)
export const detail = verified(endpoints.detail)
export const { setst } = endpoints
