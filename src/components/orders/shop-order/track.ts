/*
 * Opens the tracking page for a shipment, asking first which parcel is meant when the order lists
 * any.
 */
import type { OpenPage } from '@/app'
import { trackLink } from '@/components/orders/order-parts/track-link'
import type { OrderRecord } from '@/records/order'
import ParcelChooser from './parcel-chooser.vue'
import { parcelsOf, type OrderParcel } from './parcels'

type Sent = Pick<OrderRecord, 'express_com' | 'express_no' | 'express_type' | 'express_content' | 'prolist'>

/** Follows the parcel of an order, or the one that the member chooses. */
export async function track(page: OpenPage, order: Sent) {
  const parcels = parcelsOf(order)
  // Without parcels the order itself carries the waybill. Even a single parcel goes through the
  // chooser, and closing that without a choice opens nothing.
  if (!parcels.length) return page.goto(trackLink(order))
  const parcel = await page.openDialog<OrderParcel>(ParcelChooser, { parcels })
  if (parcel) page.goto(trackLink(parcel))
}
