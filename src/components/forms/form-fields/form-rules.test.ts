/*
 * Checks what a form keeps of earlier entries and which fault it reports first. Field and value
 * stand at the same place, so the value of the first field is always under form0.
 */
import { expect, it } from 'vitest'
import { checkForm, fittingValues } from './form-rules'

const colours = { val1: '颜色', val2: ['红', '蓝'] }

it.each([
  [{ key: 'input' }, 'a', 'a'],
  [{ key: 'input' }, undefined, ''],
  [{ key: 'usercard' }, '110105 19491231 002X', '11010519491231002X'],
  [{ key: 'checkbox' }, undefined, []],
  [{ key: 'checkbox' }, ['蓝', '绿'], ['蓝']],
  [{ key: 'checkbox' }, '红,蓝', ['红', '蓝']],
  [{ key: 'upload_pics' }, ['a.png', 'b.png'], 'a.png,b.png'],
  [{ key: 'selector' }, '红', '红'],
  [{ key: 'selector' }, '绿', ''],
  [{ key: 'switch' }, undefined, '否'],
  [{ key: 'switch' }, '是', '是'],
])('%j keeps of %j what fits: %j', (field, entered, kept) => {
  // An undefined entry leaves form0 out altogether, which tests the fallback to an empty value;
  // form1 has no field and must vanish from the result.
  const values = { ...(entered && { form0: entered }), form1: 'of a longer form' }
  expect(fittingValues([{ ...colours, ...field }], values)).toEqual({ form0: kept })
})

it.each([
  [{ key: 'input', val3: '1' }, '', '颜色 必填'],
  [{ key: 'input', val3: '1' }, ' ', '颜色 必填'],
  [{ key: 'input', val4: 'bankcard' }, 'abc', '颜色 格式错误'],
  [{ key: 'input', val3: 0 }, '', undefined],
  [{ key: 'checkbox', val3: 1 }, [], '颜色 必填'],
  [{ key: 'selector', val3: 1 }, '红', undefined],
  [{ key: 'separate', val3: 1 }, '', undefined],
])('%j with %j: %s', (field, value, fault) => {
  const drawn = { ...colours, ...field }
  // A fault comes with the field it belongs to; where none is expected, the undefined passes
  // through as it is.
  expect(checkForm([drawn], { form0: value })).toEqual(fault && [fault, drawn])
})

it('compares an account with its repetition', () => {
  // The comparison hangs on these two captions standing directly one after the other.
  const fields = ['充值账号', '确认账号'].map((val1) => ({ key: 'input', val1 }))
  expect(checkForm(fields, { form0: 'a', form1: 'b' })).toEqual(['两次输入账号不一致', fields[1]])
  expect(checkForm(fields, { form0: 'a', form1: 'a' })).toBeUndefined()
})
