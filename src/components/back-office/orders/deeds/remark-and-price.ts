import { App, cents } from '@/app'
import { askAndSend } from '@/components/forms/ask-and-send'
import { orderKeys } from '../families'
import { changeOrder, orderNow, type Held } from './change-order'

/** A remark, which only the staff see. */
export async function setRemark(held: Held) {
  const { page, family, order } = held
  // A colleague may have written something meanwhile.
  const now = await App.showLoading(() => orderNow(held))
  const { id } = order
  const question = { id, value: (now ?? order).remark, placeholder: '请输入备注', type: 'textarea' } as const
  await askAndSend(page, '设置备注', question, (content) => {
    const sent = { ...orderKeys(family, id), content }
    // Whatever else has changed since holds nobody up.
    const named = { ...held, order: { id } }
    return changeOrder(named, 'ApiAdminOrder/setremark', sent, (now) => (now?.remark ?? '') === content)
  })
}

/** What an unpaid order costs from now on. */
export async function changePrice(held: Held) {
  const { family, order } = held
  const question = {
    value: String(order.totalprice ?? ''),
    placeholder: '请输入价格',
    type: 'amount',
    needed: true,
  } as const
  const val = await App.askText('修改价格', question)
  if (val === undefined) return
  const sent = { ...orderKeys(family, order.id), val }
  await changeOrder(held, 'ApiAdminOrder/changePrice', sent, (now) => cents(now?.totalprice) === cents(val))
}
