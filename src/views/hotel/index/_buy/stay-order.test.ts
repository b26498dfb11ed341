/*
 * Checks what stops a booking and what is sent for one that passes. The cases start from a
 * complete entry and a demanding hotel and change only what brings out the expected message.
 */
import { expect, it } from 'vitest'
import { guestForm, stayFault, type GuestEntry } from './stay-order'

const fields = [{ key: 'selector', val1: '到店时间', val2: ['早', '晚'], val3: 1 }]
const entry: GuestEntry = {
  names: ['林小满', '周早'],
  tel: '0571-12345678',
  form: { form0: '晚' },
  isagree: true,
  isagree1: true,
  signatureurl: '/sign.png',
}
const strict = { name: '', isqianzi: 1, xystatus: '1', xyname: '协议', ysname: '说明', formdata: fields }

// The third item loosens the hotel: with `isqianzi` 0 the first message asks to agree instead of
// to sign.
it.each<[Partial<GuestEntry>, string | undefined, object?]>([
  [{}, undefined],
  [{ isagree: false }, '请先阅读并签订协议'],
  [{ isagree: false }, '请先阅读并同意协议', { isqianzi: 0 }],
  [{ isagree1: false }, '请先阅读并同意说明'],
  [{ signatureurl: '' }, '请先签订协议'],
  [{ names: ['林小满', ' '] }, '请填写姓名'],
  [{ tel: '' }, '请填写联系电话'],
  [{ tel: '123' }, '请填写正确的手机号'],
  [{ form: {} }, '到店时间 必填'],
  [{ isagree: false, isagree1: false, signatureurl: '' }, undefined, { isqianzi: 0, xystatus: 0 }],
])('%j: %s', (its, words, hotel) => {
  const fault = stayFault({ ...strict, ...hotel }, { ...entry, ...its })
  // Only the message is compared, not the field or label that comes with it.
  expect((Array.isArray(fault) ? fault[0] : fault) || undefined).toBe(words)
})

it('sends a guest for each room', () => {
  expect(guestForm(strict, entry)).toEqual({
    name0: '林小满',
    name1: '周早',
    tel: '0571-12345678',
    form_0: '晚',
    names: { 0: '林小满', 1: '周早' },
  })
})
