import { catalogue } from './catalogue'
import { customer } from './customer'
import { earnings } from './earnings'
import { finance } from './finance'
import { members } from './members'
import { restaurantFloor } from './restaurant-floor'
import { service } from './service'
import { staff } from './staff'
import { staffOrders } from './staff-orders'
import { verification } from './verification'

/**
 * Endpoints that are known by their pages alone, by subject: a wrong guess is corrected here. Their names follow the
 * rule in docs/house.md.
 */
export const assumed = {
  ...catalogue,
  ...customer,
  ...earnings,
  ...finance,
  ...members,
  ...restaurantFloor,
  ...service,
  ...staff,
  ...staffOrders,
  ...verification,
}
