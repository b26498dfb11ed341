import { App, same } from '@/app'
import type { OwnCoupon } from '@/records/coupon'

/** What has become of a record (`rid`) of the coupon `id`; nothing while nobody can tell. */
const whether = (isSo: (record: OwnCoupon) => boolean, msg: string) => async (rid: unknown, id: unknown) => {
  const now = await App.get('ApiCoupon/coupondetail', { rid, id })
  const { record } = now ?? {}
  return now && !!record && 'id' in record && isSo(record) && { status: 1, msg }
}

/** A friend has handed it over, and it is the member's own by now. */
export const whetherReceived = whether(({ mid }) => same(mid, App.globalData.mid), '领取成功')
/** A pack is used up by opening it. */
export const whetherOpened = whether(({ status }) => same(status, 1), '已放入您的账户')
