import { App, isRefused, newestOf, since, toList, toNumber } from '@/app'
import type { StaffCoupon } from '@/records/staff-coupon'

/** A new coupon is found by its name, whether members can take it yet, now or no longer. */
export function newCoupon(module: string, name: string) {
  async function named() {
    const answers = await Promise.all(
      ['1', '2', '3'].map((st) =>
        App.report<{ data?: { list?: StaffCoupon[] } }>(`${module}/index`, { name, pagenum: 1, st }, 'POST'),
      ),
    )
    if (answers.some((answer) => !answer || isRefused(answer))) return undefined
    return answers.flatMap((answer) => toList(answer?.data?.list)).filter((coupon) => coupon.name === name)
  }
  return since(named, (now, before) => {
    const newest = newestOf(before)
    return now.some(({ id }) => toNumber(id) > newest) && { status: 1, msg: '保存成功' }
  })
}
