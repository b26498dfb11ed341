/*
 * Lists the purchase orders a member has shared and lets them be deleted or given another validity
 * or remark. The expiry date is not stored but worked out at each listing, so a changed validity
 * shows the next time.
 */
import { pageOf, type Ask } from '../ask'
import { ofMember } from '../records'
import { timeText } from '../texts'

interface SharedOrder {
  id: number
  ordernum: string
  title: string
  totalnum: number
  validity_day: number
  createtime: string
  remark: string
}

const shared = ofMember<SharedOrder>(() => [
  {
    ordernum: 'CG20261210001',
    title: '办公室茶歇采购',
    totalnum: 24,
    validity_day: 30,
    createtime: '2026-12-10 09:12:00',
    remark: '',
  },
  {
    ordernum: 'CG20261118004',
    title: '团建露营物资',
    totalnum: 8,
    validity_day: 15,
    createtime: '2026-11-18 16:40:22',
    remark: '王经理确认过',
  },
])

function expiryOf({ createtime, validity_day }: SharedOrder): string {
  // The T and the offset make the stored text a full ISO time, read as +08:00 wherever the process
  // runs. 30 days from 2026-12-10 09:12 end on 2027-01-09.
  const end = new Date(`${createtime.replace(' ', 'T')}+08:00`).getTime() + validity_day * 86_400_000
  return timeText(new Date(end)).slice(0, 10)
}

export function shareRecord(ask: Ask) {
  const { keyword = '' } = ask.data
  // Number and title are searched as one text, and an empty keyword keeps every order.
  const found = shared.of(ask).rows.filter(({ ordernum, title }) => `${ordernum}${title}`.includes(keyword))
  return {
    status: 1,
    data: pageOf(
      found.map((order) => ({ ...order, expiring_date: expiryOf(order) })),
      ask,
    ),
  }
}

export function del(ask: Ask) {
  shared.of(ask).remove(ask.data.orderid)
  return { status: 1, msg: '删除成功' }
}

export function updateValidityDay(ask: Ask) {
  // Stored as a number, as the SharedOrder type and the expiry sum expect.
  shared.of(ask).change(ask.data.orderid, { validity_day: Number(ask.data.validity_day) })
  return { status: 1, msg: '修改成功' }
}

export function updateRemark(ask: Ask) {
  shared.of(ask).change(ask.data.orderid, { remark: ask.data.remark })
  return { status: 1, msg: '修改成功' }
}
