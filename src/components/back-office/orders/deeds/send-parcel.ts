import { same } from '@/app'
import type { Parcel } from '@/components/orders/courier-form.vue'
import { orderKeys } from '../families'
import { changeOrder, isSent, type Held, type IsDone } from './change-order'

interface Consignment {
  pic: string
  fhname: string
  fhaddress: string
  shname: string
  shaddress: string
  remark: string
}

/** What somebody brings in person has no papers. */
export const askWithout = (parcel: Parcel | Consignment) => {
  const [paper, isThere] = 'pic' in parcel ? ['物流单照片', parcel.pic] : ['快递单号', parcel.express_no]
  return isThere ? undefined : `没有${paper}，确定要发货吗?`
}

/** Tells the server how an order travels; `close` closes the form in which that was entered. */
export function sendParcel(held: Held, parcel: Parcel | Consignment, close: () => void) {
  const sent = { ...orderKeys(held.family, held.order.id), ...parcel }
  // A colleague may have sent it under another number.
  const isDone: IsDone = (order) =>
    isSent(order) && ('pic' in parcel || !parcel.express_no || same(order?.express_no, parcel.express_no))
  return changeOrder(held, 'ApiAdminOrder/sendExpress', sent, isDone, { confirm: askWithout(parcel), close })
}
