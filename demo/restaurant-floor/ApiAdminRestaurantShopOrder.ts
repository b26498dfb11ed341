/*
 * Gives staff the endpoints for dine-in orders, with a step that sets status 2 and the time.
 */
import { dineInLine } from '../restaurant/orders'
import { timeText } from '../texts'
import { mealEndpoints } from './meals'

export const { index, detail, setst } = mealEndpoints(dineInLine, (order) =>
  Object.assign(order, { status: 2, send_time: timeText() }),
)
