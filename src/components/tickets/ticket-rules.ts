import { filled, isOn, isSet, same, timeText, toNumber, yuan } from '@/app'
import type { FormField } from '@/records/form'
import type { TicketAnswer, TicketRecord } from '@/records/ticket'

const violet = '#5a5ac8'
const red = 'var(--red)'
const green = 'var(--green)'

export type Words = [word: string, colour?: string]

const states = {
  waiting: ['待处理', violet],
  unpaid: ['待支付', red],
  working: ['处理中', green],
  done: ['已完成', green],
  rejected: ['已驳回', red],
  unknown: [''],
} satisfies Record<string, Words>

/** How a ticket stands. */
export function stateOf({ status, payorderid, paystatus }: TicketRecord): keyof typeof states {
  if (same(status, 0)) return isSet(payorderid) && !isOn(paystatus) ? 'unpaid' : 'waiting'
  return ({ 1: 'working', 2: 'done', '-1': 'rejected' } as const)[String(toNumber(status))] ?? 'unknown'
}

/** The staff can go on with it: it is neither over nor to be paid first. */
export const isOpen = (ticket: TicketRecord) => ['waiting', 'working'].includes(stateOf(ticket))

export const stateWords = (ticket: TicketRecord): Words => states[stateOf(ticket)]

export const ticketTabs = (done = '已完成') => ({ 0: '待处理', 1: '处理中', 2: done, 10: '待支付' })

/** Fields with what was entered. Their keys are their places, also where only some of the form are given. */
export const valuesOf = (ticket: TicketRecord, fields: FormField[] | Record<string, FormField> | '' = []) =>
  Object.entries(fields)
    .filter(([, field]) => field)
    .map(([place, field]) => ({ field, value: ticket[`form${Number(place)}`] }))

const ratings: Record<string, Words> = { 1: ['不满意', red], 2: ['一般', violet], 3: ['满意', green] }

/** What is known of it beside the entries; what didn't come is left out. */
export function factsOf({ detail, form }: TicketAnswer<unknown>): [label: string, ...Words][] {
  const isPaid = isOn(detail.paystatus)
  const payment: Words = isPaid
    ? isOn(detail.isrefund)
      ? ['已退款', red]
      : ['已付款', green]
    : ['未付款', red]
  const facts: [string, ...Words][] = [
    ['提交时间', timeText(detail.createtime)],
    ['审核状态', ...stateWords(detail)],
    ['驳回原因', stateOf(detail) === 'rejected' ? (detail.reason ?? '') : '', red],
  ]
  if (isOn(form?.payset))
    facts.push(
      ['付款金额', filled`￥${yuan(detail.money)}`, red],
      ['付款方式', detail.paytype ?? ''],
      ['付款状态', ...payment],
      ['付款时间', isPaid ? timeText(detail.paytime) : ''],
    )
  if (isOn(detail.iscomment)) facts.push(['满意度', ...(ratings[String(detail.comment_status)] ?? [''])])
  return facts.filter(([, value]) => value)
}
