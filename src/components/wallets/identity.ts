/*
 * Finds the first thing missing from an identity entry, in a fixed order, as a message or a
 * message with a field name.
 */
import { isOn, isSet, type Fault } from '@/app'
import type { Identity } from '@/records/identity'

/**
 * ['1'] and 1 both flatten to a list of one; [] stays empty, so some() gives false.
 */
export const isForGood = ({ usercard_date_type }: Identity) => [usercard_date_type].flat().some(isOn)

export function identityFault(entry: Identity, region: string[]): Fault {
  if (!entry.realname) return '请输入姓名'
  if (!entry.usercard) return '请输入身份证号'
  if (!isSet(entry.usercard_begin_date)) return '请选择身份证开始日期'
  if (!isForGood(entry) && !isSet(entry.usercard_end_date)) return '请选择身份证结束日期'
  if (!entry.bankname) return ['请选择开户行', '开户银行']
  if (!entry.bankcardnum) return '请输入银行卡号'
  if (!region.length) return '请选择银行所属地区'
  return !entry.tel && '请输入手机号'
}
