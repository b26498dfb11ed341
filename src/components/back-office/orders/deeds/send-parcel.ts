import { toNumber } from '@/app'
import { orderKeys } from '../families'
import { changeOrder, type Held } from './change-order'

type Parcel =
  | { express_no: string; express_com: string }
  | { pic: string; fhname: string; fhaddress: string; shname: string; shaddress: string; remark: string }

/** Tells the server how an order travels; `sent` closes the form in which that was entered. */
export function sendParcel(held: Held, parcel: Parcel, sent: () => void) {
  const { page, family, order } = held
  // What somebody brings in person has no papers.
  const [paper, isThere] = 'pic' in parcel ? ['物流单照片', parcel.pic] : ['快递单号', parcel.express_no]
  return changeOrder(
    held,
    'ApiAdminOrder/sendExpress',
    { ...orderKeys(family, order.id), ...parcel },
    (now) => toNumber(now?.status) > 1,
    {
      confirm: isThere ? undefined : `没有${paper}，确定要发货吗?`,
      then() {
        sent()
        page.getdata()
      },
    },
  )
}
