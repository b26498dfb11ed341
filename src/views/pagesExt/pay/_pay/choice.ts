import { filled, isOn, t, toList, toNumber, yuan } from '@/app'
import type { CashierRecord } from '@/records/pay-order'
import { waysOf } from './ways'

/** The chosen ways: one, or in a combined payment the balance and one online way. */
export type Choice = string[]

type Part = 'moneypay' | 'wxpay' | 'alipay'

/** The part that a way can take in a combined payment. */
export function partOf(typeid: string): Part | undefined {
  if (typeid === '1') return 'moneypay'
  if (typeid === '2') return 'wxpay'
  const number = Number(typeid)
  return number === 3 || (number >= 302 && number <= 330) ? 'alipay' : undefined
}

/** The way whose road is taken; the balance pays its part on any of them. */
export function mainWay(chosen: Choice): string {
  return chosen.find((typeid) => typeid !== '1') ?? chosen[0] ?? ''
}

export function isCombined(chosen: Choice): boolean {
  return chosen.length > 1
}

const offeredBy = (record: CashierRecord) => waysOf(record).map(({ typeid }) => typeid)

/** Whether what the member has chosen can still be had. */
export function isPossible(chosen: Choice, record: CashierRecord): boolean {
  const offered = offeredBy(record)
  return (!isCombined(chosen) || isOn(record.iscombine)) && chosen.every((typeid) => offered.includes(typeid))
}

/** For who hasn't chosen: the first that is on offer. */
export function defaultChoice(record: CashierRecord): Choice {
  const offered = offeredBy(record)
  const channels = toList(record.more_alipay_data).map(({ typeid }) => String(typeid))
  const byPrice = isOn(record.moneypay_lvprice_status) ? [String(record.payorder.moneypaytypeid), '1'] : []
  const wanted = [...byPrice, '2', '22', '23', '3', '1', ...channels, '11', '12', '71']
  return wanted.filter((typeid) => offered.includes(typeid)).slice(0, 1)
}

/** What is chosen after a tap on a way. Only parts of a combined payment stand beside others. */
export function tap(chosen: Choice, typeid: string, { iscombine }: CashierRecord): Choice {
  const part = partOf(typeid)
  if (!isOn(iscombine) || !part) return [typeid]
  const isHeld = chosen.some((other) => partOf(other) === part)
  const beside = chosen.filter((other) => {
    const otherPart = partOf(other)
    return otherPart && otherPart !== part && (part === 'moneypay' || otherPart === 'moneypay')
  })
  return isHeld ? beside : [...beside, typeid]
}

/** The parts as the server takes them. */
export function combinesOf(chosen: Choice, { iscombine }: CashierRecord): Record<Part, number> {
  const combines = { moneypay: 0, wxpay: 0, alipay: 0 }
  if (!isOn(iscombine)) return combines
  for (const typeid of chosen) {
    const part = partOf(typeid)
    if (part) combines[part] = Number(typeid)
  }
  return combines
}

/** What is due: yuan, and what comes beside them. The price may depend on the way that was tapped. */
export function dueOf(record: CashierRecord, tapped?: Choice): { money?: string; beside: string } {
  const { money, score, service_fee_money, moneyprice, putongprice } = record.payorder
  const byWay = mainWay(tapped ?? []) === '1' ? moneyprice : putongprice
  const amount = (tapped && isOn(record.moneypay_lvprice_status) && filled`${byWay}`) || money
  const due = yuan(amount)
  const points = `${toNumber(score)}${t('积分')}`
  if (toNumber(score) > 0)
    return toNumber(amount) ? { money: due, beside: ` + ${points}` } : { beside: points }
  const fee = toNumber(service_fee_money) > 0 ? ` + ${yuan(service_fee_money)}${t('服务费')}` : ''
  return { money: due, beside: fee }
}

/** The same in a sentence, for the way that is taken. */
export function dueText(record: CashierRecord, typeid: string): string {
  const { money, beside } = dueOf(record, [typeid])
  return (money ? `￥${yuan(money)}` : '') + beside
}

/** What the member agrees to: whoever has the order may change what it comes to, or close one of several. */
export function sumsOf({ payorder, cod_frontmoney, total_yuanbao, yuanbao_msg }: CashierRecord) {
  const { money, score, service_fee_money, moneyprice, putongprice } = payorder
  const sums = [money, score, service_fee_money, moneyprice, putongprice]
  return [...sums, cod_frontmoney, total_yuanbao, yuanbao_msg]
}
