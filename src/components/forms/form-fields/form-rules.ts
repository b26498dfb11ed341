import { isOn, toList } from '@/app/values'
import type { FormField, FormValue, FormValues } from '@/records/form'

/** How a field is entered; kinds without a row here are not drawn. */
export const controls: Record<string, string> = {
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
      return Array.isArray(value) ? value.filter((entry) => options.includes(entry)) : []
    case 'choice':
    case 'list':
      return options.includes(String(value)) ? value : ''
    case 'switch':
      return value === '是' ? value : '否'
    default:
      return Array.isArray(value) ? '' : value
  }
}

/** What the member is told about the first field that is missing or wrong. `unchosen` is the word for a list. */
export function checkForm(fields: FormField[], values: FormValues, unchosen = '必填'): string | undefined {
  for (const [place, field] of fields.entries()) {
    const value = valueOf(values, place)
    const control = controls[field.key]
    if (isOn(field.val3) && control && !value.length) {
      return `${field.val1} ${control === 'list' ? unchosen : '必填'}`
    }
    const repeats = field.val1 === '确认账号' && fields[place - 1]?.val1 === '充值账号'
    if (repeats && value !== valueOf(values, place - 1)) return '两次输入账号不一致'
  }
  return undefined
}
