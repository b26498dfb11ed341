/*
 * Lays each row's changes over one complete entry and checks which fault identityFault tells.
 */
import { expect, it } from 'vitest'
import { identityFault } from './identity'
import type { Identity } from '@/records/identity'

const entry: Identity = {
  realname: '林小满',
  usercard: '330102199001011234',
  usercard_begin_date: '2020-01-01',
  usercard_end_date: '2040-01-01',
  bankname: '工商银行',
  bankcardnum: '6222',
  tel: '13800000001',
}

// An end date is needed unless usercard_date_type is on, alone or in a list: [] and '0' don't lift
// the need, and '0' as a date counts as unset. With bank and phone both missing the bank is told,
// as it is checked first.
it.each<[string, Identity, unknown]>([
  ['all there, no branch', {}, false],
  ['a start that was never set', { usercard_begin_date: '0' }, '请选择身份证开始日期'],
  ['no end', { usercard_end_date: '' }, '请选择身份证结束日期'],
  ['no end, valid for good', { usercard_end_date: '', usercard_date_type: ['1'] }, false],
  ['no end, valid for good as a number', { usercard_end_date: '', usercard_date_type: 1 }, false],
  ['nothing ticked', { usercard_end_date: '', usercard_date_type: [] }, '请选择身份证结束日期'],
  ['an end', { usercard_end_date: '0', usercard_date_type: '0' }, '请选择身份证结束日期'],
  ['a bank and a phone missing', { bankname: '', tel: '' }, ['请选择开户行', '开户银行']],
])('%s', (_, its, fault) => expect(identityFault({ ...entry, ...its }, ['浙江省', '杭州市'])).toEqual(fault))

it('needs the region of the bank', () => expect(identityFault(entry, [])).toBe('请选择银行所属地区'))
