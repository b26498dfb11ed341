import { App, isOn, isRefused, same, toList } from '@/app'
import CourierForm, { type Parcel } from '@/components/orders/courier-form.vue'
import { staffDetail } from '../families'
import { orderIn, type StaffOrderAnswer } from '../staff-order'
import { isSeen, type Held } from './change-order'
import ConsignmentForm from './consignment-form.vue'
import MaiyatianForm from './maiyatian-form.vue'
import { sendByMaiyatian, sendInstantly } from './send-by-platform'
import { sendParcel } from './send-parcel'
import { sendRider } from './send-rider'

/** Asks how an order travels, as far as it isn't settled, and for all that the way needs. */
export async function shipOrder(listed: Held, known?: string[]) {
  const { page } = listed
  // A list doesn't tell all that is needed.
  const found = known ? { held: listed, couriers: known } : await lookAt(listed)
  // A hurried second tap finds the form there.
  if (!found || page.dialogs.length) return
  const { held, couriers } = found
  if (!known && !(await isSeen(listed, async () => held.order))) return
  const { id, prolist, freight_type } = held.order
  if (toList(prolist).some((line) => same(line.product_type, 2)))
    return page.goto(`/admin/order/weightOrderFahuo?id=${id}`)
  if (same(freight_type, 10)) return page.openDialog(ConsignmentForm, { held })

  const ways = waysOf(held)
  if (ways.length) {
    const texts = [...ways.map(([text]) => text), '快递或自己送']
    const choice = await App.chooseItem(texts, '选择配送方式')
    if (choice === undefined) return
    if (ways[choice]) return ways[choice][1](held)
  }
  const send = (parcel: Parcel, close: () => void) => sendParcel(held, parcel, close)
  await page.openDialog(CourierForm, { couriers, send })
}

async function lookAt(held: Held) {
  const { family, order } = held
  const look = () => App.get<StaffOrderAnswer>(staffDetail(family), { id: order.id })
  const answer = await App.showLoading(look)
  if (!answer) return undefined
  if (isRefused(answer) || !answer.detail) return void App.error(answer.msg)
  return { held: { ...held, order: orderIn(answer) }, couriers: toList(answer.expressdata) }
}

type Way = [text: string, send: (held: Held) => unknown]

/** Who can bring what stays in town. */
function waysOf({ family, order }: Held): Way[] {
  if (!same(order.freight_type, 2) || !['shop', 'scoreshop'].includes(family)) return []
  const platforms: Way[] = [
    ['即时配送', sendInstantly],
    ['麦芽田配送', byMaiyatian],
  ]
  return [['配送员配送', sendRider], ...(family === 'shop' ? platforms : [])]
}

/** Some operators want to tell it more about an order. */
const byMaiyatian = (held: Held) =>
  isOn(held.order.myt_set) ? held.page.openDialog(MaiyatianForm, { held }) : sendByMaiyatian(held)
