import { App, same, toNumber, type OpenPage } from '@/app'
import type { OrderButton } from '@/components/orders/order-actions/order-button'
import { isPickup, isShipped } from '@/components/orders/line-orders/deeds'
import type { LineOrderRecord } from '@/records/line-order'
import { orderKeys, type Family } from './families'

/** What the staff do with an order of any kind: one question, one request, and a look at how it stands then. */
const deeds = {
  ispay: { text: '改为已支付', confirm: '确定要改为已支付吗?' },
  hexiao: { text: '核销', confirm: '确定要核销并改为已完成状态吗?', primary: true },
  closeOrder: { text: '关闭订单', confirm: '确定要关闭该订单吗?' },
  refundpass: { text: '同意退款', confirm: '确定要审核通过并退款吗?', primary: true },
  refundnopass: { text: '驳回退款', confirm: '确定要驳回退款申请吗?' },
  delOrder: { text: '删除', confirm: '确定要删除该订单吗?', waiting: '删除中' },
} satisfies Record<string, { text: string; confirm: string; waiting?: string; primary?: boolean }>

export type StaffDeed = keyof typeof deeds

/** Which of them an order allows in its state. */
export function staffDeeds(order: LineOrderRecord): StaffDeed[] {
  const status = toNumber(order.status)
  const isAsked = same(order.refund_status, 1)
  const allowed: (StaffDeed | false)[] = [
    isAsked && 'refundnopass',
    isAsked && 'refundpass',
    status === 0 && 'closeOrder',
    status === 0 && 'ispay',
    !isAsked && (status === 8 || ([1, 2].includes(status) && isPickup(order))) && 'hexiao',
    [3, 4].includes(status) && !isAsked && 'delOrder',
  ]
  return allowed.filter((deed) => deed !== false)
}

export const canShip = (order: LineOrderRecord) =>
  same(order.status, 1) && !same(order.refund_status, 1) && !isPickup(order) && isShipped(order)

/** The deed as a button. `gone` follows a deletion, unless the list loads anew. */
export function deedButton(
  page: OpenPage,
  family: Family,
  { id }: Pick<LineOrderRecord, 'id'>,
  deed: StaffDeed,
  gone?: () => void,
): OrderButton {
  const {
    text,
    confirm,
    waiting,
    primary,
  }: { text: string; confirm: string; waiting?: string; primary?: boolean } = deeds[deed]
  const then = deed === 'delOrder' && gone ? gone : 'reload'
  const run = () =>
    void page.act(`ApiAdminOrder/${deed}`, orderKeys(family, id), {
      confirm,
      waiting,
      then,
      refused: 'reload',
    })
  return { text, look: primary ? 'primary' : 'plain', run }
}

/** A remark, which only the staff see. */
export async function setRemark(
  page: OpenPage,
  family: Family,
  { id, remark }: { id: LineOrderRecord['id']; remark?: string },
) {
  const content = await App.askText('设置备注', {
    value: remark,
    placeholder: '请输入备注',
    type: 'textarea',
  })
  if (content === undefined) return
  await page.act(
    'ApiAdminOrder/setremark',
    { ...orderKeys(family, id), content },
    { lost: 'again', then: 'reload' },
  )
}

/** What an unpaid order costs from now on. */
export async function changePrice(page: OpenPage, family: Family, { id, totalprice = '' }: LineOrderRecord) {
  const val = await App.askText('修改价格', {
    value: String(totalprice),
    placeholder: '请输入价格',
    type: 'amount',
  })
  if (val === undefined) return
  if (!val) return App.error('请输入价格')
  await page.act(
    'ApiAdminOrder/changePrice',
    { ...orderKeys(family, id), val },
    { lost: 'again', then: 'reload' },
  )
}
