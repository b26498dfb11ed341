/*
 * Checks which fault an entry reports first, how a record becomes an entry, and what a pasted text
 * fills in.
 */
import { expect, it } from 'vitest'
import { emptyEntry, entryOf, faultOf, recognisedParts } from './address-entry'

const whole = {
  ...emptyEntry,
  name: '张三',
  tel: '13812345678',
  area: '浙江省,杭州市,西湖区',
  address: '1 号',
}

// Faults come in a fixed order: area, then empty fields, then the phone number. Kind 1 also counts
// as the text "1".
it.each([
  [{}, 1, '请选择位置'],
  [{}, '', ['请选择省市区', '所在地区']],
  [{ area: whole.area }, 0, ['请填写完整信息', '姓 名']],
  [{ ...whole, address: ' ' }, 0, ['请填写完整信息', '详细地址']],
  [{ ...whole, tel: '0571-87654321' }, 0, '请填写正确的手机号'],
  [whole, '1', undefined],
])('%j of kind %s: %s', (entry, type, fault) => {
  expect(faultOf({ ...emptyEntry, ...entry }, type)).toEqual(fault)
})

it('reads a record by its kind', () => {
  const record = { area: '湖滨街道', province: '浙江省', city: '杭州市', district: '西湖区' }
  expect([entryOf(record, 0).area, entryOf(record, 1).area]).toEqual(['浙江省,杭州市,西湖区', '湖滨街道'])
  expect(entryOf({ area: '湖滨街道' }, 0).area).toBe('')
})

it('fills what a pasted text names and nothing else', () => {
  // The empty `person` must not appear in the result, or it would wipe a name already entered.
  expect(recognisedParts({ province: '浙江省', city: '杭州市', county: '西湖区', person: '' })).toEqual({
    area: '浙江省,杭州市,西湖区',
  })
  expect(recognisedParts({})).toEqual({})
})
