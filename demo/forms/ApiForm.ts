/*
 * Checks what a member has filled in against the form's fields, then changes an earlier record or
 * adds a new one.
 */
import { memberOf, refuse, type Ask } from '../ask'
import { formRecords, forms } from './forms'

export function formsubmit(ask: Ask) {
  const { data } = ask
  const { id: mid } = memberOf(ask)
  const form = forms.find(data.id, '表单不存在')
  // Answers are keyed by the field's position, `form0` onwards. Checking comes before both
  // branches, so edits obey the same rules.
  const values = form.content.map((field, place) => {
    const value = data[`form${place}`] ?? ''
    if (field.val3 === 1 && !String(value)) refuse(`${field.val1} 必填`)
    if (field.val4 === 2 && !/^1\d{10}$/.test(value)) refuse(`${field.val1}格式不正确`)
    return [`form${place}`, value]
  })
  if (data.type === 'edit') {
    formRecords.change(data.fromrecord, Object.fromEntries(values))
    return { status: 1, msg: '修改成功' }
  }
  formRecords.add({ ...Object.fromEntries(values), formid: form.id, mid, created: Date.now() })
  return { status: 1, msg: '报名成功' }
}
