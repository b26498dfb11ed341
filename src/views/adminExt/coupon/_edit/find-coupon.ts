import { App, findAdded, isRefused, newestOf, toList } from '@/app'
import type { StaffCoupon } from '@/records/staff-coupon'

/** What became of a new coupon whose answer got lost: `look` before it is sent, `find` afterwards. */
export function useNewCoupon(module: string, nameOf: () => string) {
  /** The newest of that name; nothing when nobody knows. */
  let newest: number | undefined

  /** Those of that name, whether members can take them yet, now or no longer. */
  async function named() {
    const name = nameOf()
    const answers = await Promise.all(
      ['1', '2', '3'].map((st) =>
        App.post<{ data?: { list?: StaffCoupon[] } }>(`${module}/index`, { name, pagenum: 1, st }),
      ),
    )
    const refusal = answers.find((answer) => answer && isRefused(answer))
    if (refusal) App.error(refusal.msg)
    if (refusal || answers.includes(undefined)) return undefined
    return answers.flatMap((answer) => toList(answer?.data?.list)).filter((coupon) => coupon.name === name)
  }

  return {
    /** Without it nothing is sent. */
    async look() {
      const known = await App.showLoading(named, '提交中')
      newest = known && newestOf(known)
      return !!known
    },
    async find() {
      const added = newest === undefined ? undefined : await findAdded(named, newest)
      return added && (added[0] ? { status: 1, msg: '保存成功' } : false)
    },
  } as const
}
