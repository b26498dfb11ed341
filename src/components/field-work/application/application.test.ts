/*
 * Follows an application from the server's answer through the form entry to the first fault, the
 * record that is sent and the words on its state. Each fault case lays its fields over what
 * `entryOf` makes of the answer, so the order of the checks in `faultOf` decides which text is
 * expected.
 */
import { expect, it } from 'vitest'
import { entryOf, faultOf, recordOf, stateOf, type ApplyAnswer } from './application'

const short = { realname: '周小兰', tel: '13700000301', un: 'xiaolan', pwd: '123456', repwd: '123456' }
const whole = {
  ...short,
  bid: '0',
  fwcids: ['11'],
  citys: '浙江省,杭州市,上城区',
  latitude: '30.2',
  fuwu_juli: '5',
  headimg: ['a.png'],
  codepic: ['b.png', 'c.png'],
}

it.each<[string, object, ApplyAnswer, string | undefined]>([
  ['all of it', whole, {}, undefined],
  ['no merchant', { ...whole, bid: '' }, {}, '请选择加入商家'],
  ['no point', { ...whole, latitude: '' }, {}, '请选择店铺坐标'],
  ['no city where none is asked for', { ...whole, citys: '', latitude: '' }, { hide_city: '1' }, undefined],
  ['the short form', short, { isapply2: 1 }, undefined],
  ['a short password', { ...whole, pwd: '12345', repwd: '12345' }, {}, '密码不能小于6位'],
  ['an old application without a password', { ...whole, pwd: '', repwd: '' }, { info: { id: 7 } }, undefined],
  ['only the repetition', { ...whole, pwd: '' }, { info: { id: 7 } }, '两次输入密码不一致'],
])('%s', (_, entered, answer, told) => {
  const fault = faultOf({ ...entryOf(answer), ...entered }, answer)
  // A fault may be a bare text or a pair that starts with the text, so both are brought to the
  // text before comparing.
  expect(typeof fault === 'object' ? fault[0] : fault).toBe(told)
})

it('a corrected application keeps what nobody has touched', () => {
  const info = {
    id: 7,
    bid: 2,
    cid: 5,
    sex: 2,
    address: '平海路 21 号',
    latitude: '30.2',
    codepic: 'b.png,c.png',
  }
  const answer: ApplyAnswer = {
    info,
    fwcids: [11, 12],
    clist: [
      { id: 4, name: '技师' },
      { id: '5', name: '师傅' },
    ],
  }
  // `cid` travels as a place in `clist`: 5 matches '5' at place 1, and that entry's id is sent.
  // `sex` 2 becomes 女 and then '2' again.
  expect(recordOf(entryOf(answer), answer)).toMatchObject({
    ...info,
    bid: '2',
    cid: '5',
    sex: '2',
    fwcids: ['11', '12'],
  })
})

// Without a `status`, a reason alone counts as a rejection.
it.each<[ApplyAnswer, string | undefined]>([
  [{}, undefined],
  [{ info: { id: 7, reason: '照片不清晰' } }, '审核不通过：照片不清晰，请修改后再提交'],
  [{ info: { id: 7 }, order: { payorderid: 3, status: '0' } }, '您已提交资料，待支付'],
  [{ info: { id: 7 }, order: { payorderid: 3, status: 1 } }, '您已提交申请，请等待审核'],
])('%j reads %s', (answer, words) => expect(stateOf(answer).words).toBe(words))
