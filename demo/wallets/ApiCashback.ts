/*
 * Shows two fixed cashback campaigns, filtered by state and name, and the payouts belonging to
 * each. The totals beside the list are constants and do not follow the filter.
 */
import { memberOf, pageOf, type AnswerOf, type Ask } from '../ask'

const cashbacks = [
  {
    cashback_id: 1,
    pro_id: 1,
    name: '新客消费返现',
    st: '1',
    status: '进行中',
    cashback_money_max: 500,
    back_type_name: '余额',
    cashback_num: '60.00',
    progress: 12,
  },
  {
    cashback_id: 2,
    pro_id: 3,
    name: '茶季返积分',
    st: '2',
    status: '已结束',
    cashback_money_max: 0,
    back_type_name: '积分',
    cashback_num: '200',
    progress: 100,
  },
]

export function index(ask: Ask): AnswerOf<'ApiCashback/index'> {
  memberOf(ask)
  const { status, keyword = '' } = ask.data
  // st is text, so status must arrive as text too; 'all' skips that test. An empty keyword is
  // contained in every name and so filters nothing.
  const found = cashbacks.filter(
    ({ st, name }) => (status === 'all' || st === status) && name.includes(keyword),
  )
  return {
    status: 1,
    datalist: pageOf(found, ask),
    show_rebate: 1,
    un_send_money: '440.00',
    send_money: '60.00',
    un_send_commission: '0.00',
    send_commission: '0.00',
    un_send_score: 0,
    send_score: 200,
  }
}

export function recordlog(ask: Ask) {
  memberOf(ask)
  // Campaign 2 pays in points, so its row shows 200; any other id gets the 60 of the first.
  const isPoints = ask.data.cashback_id === '2'
  const rows = [{ money: isPoints ? 200 : 60, remark: '第 1 期返还', createtime: '2026-12-01 08:00:00' }]
  return { status: 1, datalist: pageOf(rows, ask) }
}
