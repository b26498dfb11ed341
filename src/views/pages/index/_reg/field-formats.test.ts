/*
 * Checks the format rules for the operator's own fields, and that of the required ones only an
 * empty region is refused here.
 */
import { expect, it } from 'vitest'
import { formatFault } from './field-formats'

it.each([
  [{ key: 'region', val3: 1 }, '', '资料 必填'],
  [{ key: 'region', val3: 1 }, '浙江省,杭州市,西湖区', undefined],
  [{ key: 'input', val3: 1 }, '', undefined],
  [{ key: 'usercard' }, '123', '资料 格式错误'],
  [{ key: 'input', val4: '2' }, '12812345678', '资料 格式错误'],
  [{ key: 'input', val4: 3 }, '11010519491231002X', undefined],
  [{ key: 'input', val4: 4 }, 'a@b', undefined],
  [{ key: 'input', val4: 4 }, '@b', '资料 格式错误'],
  [{ key: 'textarea', val4: 4 }, 'b', undefined],
])('%j with "%s": %s', (field, form0, fault) => {
  const drawn = { val1: '资料', ...field }
  expect(formatFault([drawn], { form0 })).toEqual(fault && [fault, drawn])
})
