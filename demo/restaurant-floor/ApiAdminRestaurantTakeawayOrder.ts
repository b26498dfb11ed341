import type { Ask } from '../ask'
import { leaveKitchen, takeawayLine } from '../restaurant/orders'
import { mealEndpoints } from './meals'

const endpoints = mealEndpoints(takeawayLine, leaveKitchen)

export const { detail, setst } = endpoints
export const index = (ask: Ask) => ({ ...endpoints.index(ask), goods_hexiao_status: true })
