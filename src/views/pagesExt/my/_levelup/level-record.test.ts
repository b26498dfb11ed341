/*
 * Checks what stops an application for a level and what is sent once nothing does. Each case
 * starts from a level that asks for nothing and an empty application, then adds one demand and
 * perhaps an answer to it.
 */
import { expect, it } from 'vitest'
import type { Fault } from '@/app'
import { bodyOf, faultOf, newApplication, type Application } from './level-record'
import type { LevelAnswer, LevelRecord } from '@/records/level'

const answer: LevelAnswer = { userinfo: { levelid: 1 }, userlevel: { id: 1, name: '普通' } }
/**
 * `val3` makes the field required and `val4` 2 marks it as a phone number; a case that adds `val6`
 * also asks for a code sent to it.
 */
const phone = { key: 'input', val1: '手机号', val3: 1, val4: 2 }

// With `areafenhong` 2 the area needs two parts: "浙江省" has one and fails, "浙江省,杭州市" passes. A
// grade of 0 is a real choice, so it is the class, still at -1, that is found missing.
it.each<[string, Partial<LevelRecord>, Partial<LevelAnswer>, Partial<Application>, Fault]>([
  ['nothing asked for', {}, {}, {}, undefined],
  ['a field left open', { apply_formdata: [phone] }, {}, {}, ['手机号 必填', phone]],
  [
    'no code',
    { apply_formdata: [{ ...phone, val6: 1 }] },
    {},
    { form: { form0: '13800000001' } },
    '请输入验证码',
  ],
  ['no number to prove', { apply_formdata: [{ ...phone, val3: 0, val6: 1 }] }, {}, {}, undefined],
  ['no consent', { is_agree: 1 }, {}, {}, '请先阅读并同意《升级协议》'],
  ['a province in place of a city', { areafenhong: 2 }, {}, { area: '浙江省' }, '请选择代理区域'],
  ['a city', { areafenhong: '2' }, {}, { area: '浙江省,杭州市' }, undefined],
  ['no large area', { areafenhong: 10 }, {}, {}, '请选择代理区域'],
  ['a grade without its class', {}, { need_school: 1 }, { grade: 0 }, '请选择年级班级信息'],
])('%s', (_, level, its, entry, fault) => {
  const found = faultOf(
    { ...answer, ...its },
    { id: 2, name: '金卡', ...level },
    { ...newApplication(), ...entry },
  )
  expect(found).toEqual(fault)
})

// The phone field goes out twice, as `form0` and as `tel`. No code is asked for it, so `smscode`
// is absent, while a district that wasn't entered is sent as an empty text.
it('sends each part under its own name', () => {
  const entry = { ...newApplication(), area: '浙江省,杭州市', form: { form0: '13800000001' }, code: 'A1' }
  const level = { id: 2, name: '金卡', areafenhong: 2, apply_formdata: [phone] }
  expect(bodyOf({ ...answer, levelupcode: 1 }, level, entry)).toEqual({
    levelid: 2,
    form0: '13800000001',
    tel: '13800000001',
    areafenhong_province: '浙江省',
    areafenhong_city: '杭州市',
    areafenhong_area: '',
    code: 'A1',
  })
})
