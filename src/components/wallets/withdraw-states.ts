import { cents, inYuan, same, toNumber, yuan } from '@/app'
import type { Loose } from '@/records/loose'

/** How a withdrawal stands, in the member's logs and in the back office alike. */
export function withdrawState(status: unknown): string {
  return ['审核中', '已审核', '已驳回', '已打款'][parseInt(String(status))] ?? ''
}

interface Payout {
  money?: Loose
  /** What of it the platform keeps. */
  fee?: Loose
  status?: Loose
}

/** What is paid out, "99.40". */
export const payoutOf = ({ money, fee }: Payout) => inYuan(cents(money) - cents(fee))

/** What is kept and what arrives or has arrived, where there is a fee. Of a refused one nothing does. */
export const feeNotes = (request: Payout): [label: string, value: string][] =>
  toNumber(request.fee) > 0 && !same(request.status, 2)
    ? [
        ['手续费', `${yuan(request.fee)}元`],
        [same(request.status, 3) ? '实际到账' : '预计到账', `${payoutOf(request)}元`],
      ]
    : []
