import { isOn, same, toNumber } from '@/app'
import { isPickup } from '@/components/checkout/delivery'
import type { DeliveryOption } from '@/records/checkout'
import type { Checkout } from '@/records/shop-checkout'

/** How the stores of a way of delivery are shown. */
type StoreLook =
  /** Those of the merchant, to look at: the server's proposal counts. */
  | 'merchant'
  /** The goods can be fetched at any of them: the server's proposal counts. */
  | 'any'
  /** One is chosen in a pop-up with a search. */
  | 'searched'
  /** One is chosen on a page of its own. */
  | 'elsewhere'
  /** One is chosen on the spot. */
  | 'here'

export function storeLook(option: DeliveryOption, checkout: Checkout): StoreLook {
  const { mendianShowType, mendian_upgrade, mendian_no_select } = checkout
  if (isPickup(option) && isOn(option.isbusiness)) return 'merchant'
  if (toNumber(mendianShowType)) return 'searched'
  if (isOn(mendian_upgrade) && !same(option.pstype, 2)) return 'elsewhere'
  return isPickup(option) && isOn(mendian_no_select) ? 'any' : 'here'
}

/** Whether the server's proposal stays, however near other stores are. */
export function proposalStays(option: DeliveryOption, checkout: Checkout): boolean {
  return isOn(checkout.mendian_upgrade) || ['merchant', 'any'].includes(storeLook(option, checkout))
}
