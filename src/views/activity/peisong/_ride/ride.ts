import { placed } from '@/components/field-work/job-rules'
import { isErrand, type Delivery } from '@/components/orders/delivery-tracking/delivery'
import type { JobRecord } from '@/records/job'
import type { LineOrderDetail } from '@/records/line-order'

/** A rider's job on its own page. */
export interface Ride extends Delivery {
  psorder: Delivery['psorder'] & JobRecord
  orderinfo: Delivery['orderinfo'] &
    Pick<LineOrderDetail, 'formdata'> & {
      area?: string
      tel?: string
      /** Who gives an errand to the rider, and who gets it. */
      take_tel?: string
      send_tel?: string
    }
  nowtime?: number | string
}

/** The job as lists have it. */
export const jobOf = ({ psorder, binfo, orderinfo }: Ride): JobRecord =>
  placed({ ...psorder, binfo, orderinfo })

/** Whom the rider may call, by the words of the button. An errand has somebody at each end. */
export function peopleOf(ride: Ride): Record<string, string | undefined> {
  const { orderinfo, binfo, shop_tel } = ride
  return isErrand(ride.psorder)
    ? { 取货顾客: orderinfo.take_tel, 收货顾客: orderinfo.send_tel, 联系商家: shop_tel }
    : { 联系顾客: orderinfo.tel, 联系商家: binfo.tel }
}
