import { refuse } from '../ask'
import { memberWith } from '../members'
import { askToPay, payOrders } from '../payment/pay-orders'
import type { Job } from './jobs'

/**
 * A worker asks the customer for more. One that isn't paid yet changes its amount instead; `changes` is the payment
 * that whoever asks means to change. Answers what the customer pays; the job keeps it under `more`, as staff and
 * customer are told it.
 */
export function chargeExtra(job: Job, price: number, changes?: unknown): number {
  const { more, to } = job
  if (!(price > 0)) refuse('请输入金额')
  // The customers of the demo's own samples are members only from now on.
  const customer = job.customer ?? memberWith(to.tel)
  const pending = more.addmoneystatus === 0 && payOrders.rows.find(({ id }) => id === more.addmoneyPayorderid)
  if (Number(changes) && !pending) refuse('顾客已经付款，不能再修改')
  more.addprice = price.toFixed(2)
  if (pending) {
    pending.money = price
    return pending.id
  }
  more.addmoneystatus = 0
  more.addmoneyPayorderid = askToPay(customer, {
    title: '补差价',
    money: price,
    restOf: job.ordernum,
    tourl: '/activity/yuyue/orderlist?st=2',
    then() {
      more.addmoneystatus = 1
      job.changed?.(job)
    },
  })
  return more.addmoneyPayorderid
}
