import { isOn, toList, type Fault } from '@/app'
import { isIdCard, isPhone } from '@/app/checks'
import type { FormField, FormValue, FormValues } from '@/records/form'

const known = {
  input: 'text',
  realname: 'text',
  usercard: 'text',
  textarea: 'long text',
  radio: 'choice',
  sex: 'choice',
  checkbox: 'choices',
  selector: 'list',
  time: 'time',
  date: 'date',
  birthday: 'date',
  region: 'region',
  upload: 'picture',
  upload_pics: 'pictures',
  switch: 'switch',
}
/** The kinds of fields that can be entered. */
export type FieldKind = keyof typeof known
/** How a field is entered. The server may send further kinds, which are not drawn. */
export const controls: Record<string, string | undefined> = known

/** The choices, or the earliest and latest. */
export function optionsOf({ val2 }: FormField): string[] {
  return typeof val2 === 'string' ? [] : toList(val2).map(String)
}

export function valueOf(values: FormValues, place: number): FormValue {
  return values[`form${place}`] ?? ''
}

/**
 * The values of just these fields, each as it is sent. What was entered stays, unless the form has changed
 * and no longer offers it.
 */
export function fittingValues(fields: FormField[], values: FormValues): FormValues {
  return Object.fromEntries(
    fields.map((field, place) => [`form${place}`, fitting(field, valueOf(values, place))]),
  )
}

function fitting(field: FormField, value: FormValue): FormValue {
  const options = optionsOf(field)
  switch (controls[field.key]) {
    case 'choices':
      return (typeof value === 'string' ? value.split(',') : value).filter((entry) => options.includes(entry))
    case 'choice':
    case 'list':
      return options.includes(String(value)) ? value : ''
    case 'switch':
      return value === '是' ? value : '否'
    default:
      // Pictures may come as a list.
      if (Array.isArray(value)) return value.join(',')
      // Long numbers and accounts are copied with blanks in them.
      return ['3', 'bankcard', 'account'].includes(formatOf(field)) ? value.replace(/\s/g, '') : value
  }
}

/** The first field that is missing or wrong. `unchosen` is the word for a list. */
export function checkForm(fields: FormField[], values: FormValues, unchosen = '必填'): Fault {
  for (const [place, field] of fields.entries()) {
    const value = valueOf(values, place)
    const control = controls[field.key]
    const isEmpty = Array.isArray(value) ? !value.length : !value.trim()
    if (isOn(field.val3) && control && isEmpty) {
      return [`${field.val1} ${control === 'list' ? unchosen : '必填'}`, field]
    }
    if (!fits(field, value)) return [`${field.val1} 格式错误`, field]
    const repeats = field.val1 === '确认账号' && fields[place - 1]?.val1 === '充值账号'
    if (repeats && value !== valueOf(values, place - 1)) return ['两次输入账号不一致', field]
  }
  return undefined
}

/** What an input must hold, by its `val4`. Only the app's own forms ask for what has a name here. */
const formats: Record<string, (text: string) => boolean> = {
  2: isPhone,
  3: isIdCard,
  4: (text) => /.@./.test(text),
  bankcard: (text) => /^\d+$/.test(text),
  amount: (text) => /^\d+(\.\d{1,2})?$/.test(text),
  count: (text) => /^\d+$/.test(text),
}

const formatOf = ({ key, val4 }: FormField) =>
  key === 'usercard' ? '3' : key === 'input' ? String(val4 ?? '') : ''

/** Whether it is what it says it is. What is empty is. */
export function fits(field: FormField, value: FormValue): boolean {
  const format = formats[formatOf(field)]
  return !format || !String(value).trim() || format(String(value))
}
