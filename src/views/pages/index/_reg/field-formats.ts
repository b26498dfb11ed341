import { isIdCard, isPhone } from '@/app/checks'
import { isOn } from '@/app/values'
import type { FormField, FormValues } from '@/records/form'

/** What an input must hold, by its `val4`. */
const formats: Record<string, (text: string) => boolean> = {
  2: isPhone,
  3: isIdCard,
  4: (text) => /.@./.test(text),
}

/**
 * What is wrong with the operator's own fields. Only a region is asked for here; whatever else is required
 * the server asks for.
 */
export function formatFault(fields: FormField[], values: FormValues): string | undefined {
  for (const [place, { key, val1, val3, val4 }] of fields.entries()) {
    const value = String(values[`form${place}`] ?? '')
    if (key === 'region' && isOn(val3) && !value) return `${val1} 必填`
    const fits = key === 'usercard' ? isIdCard : key === 'input' ? formats[String(val4)] : undefined
    if (value && fits && !fits(value)) return `${val1} 格式错误`
  }
  return undefined
}
