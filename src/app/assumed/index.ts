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
 * Endpoints that are named after their pages, by the rule in docs/house.md, and not yet tried against a live platform.
 * One that is called otherwise there is changed here alone.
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
