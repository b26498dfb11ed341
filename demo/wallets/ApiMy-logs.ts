import { memberOf, pageOf, type Ask } from '../ask'
import { fundLog } from '../funds'
import { withdrawals } from './withdrawals'

export function moneylog(ask: Ask) {
  const member = memberOf(ask)
  const rows = {
    0: () => fundLog(member, 'money'),
    1: () =>
      fundLog(member, 'money')
        .filter(({ remark }) => remark === '充值')
        .map((row) => ({ ...row, status: 1 })),
    2: () => withdrawals.of(ask).rows.filter(({ fund }) => fund === 'money'),
  }[Number(ask.data.st) as 0 | 1 | 2]
  return { status: 1, data: pageOf<object>(rows?.() ?? [], ask), showstatus: [1, 1, 1] }
}
