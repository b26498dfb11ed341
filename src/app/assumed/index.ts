/**
 * Endpoints that are named after their pages, by the rule in docs/house.md, and not yet tried against a live platform.
 * One that is called otherwise there is changed here alone.
 */
export * from './catalogue'
export * from './customer'
export * from './earnings'
export * from './finance'
export * from './members'
export * from './restaurant-floor'
export * from './service'
export * from './staff-orders'
export * from './staff'
export * from './verification'
