import { isOn, type Fault } from '@/app'
import { fits, valueOf } from '@/components/forms/form-fields/form-rules'
import type { FormField, FormValues } from '@/records/form'

/**
 * What is wrong with the operator's own fields. Only a region is asked for here; whatever else is required
 * the server asks for.
 */
export function formatFault(fields: FormField[], values: FormValues): Fault {
  for (const [place, field] of fields.entries()) {
    const value = valueOf(values, place)
    if (field.key === 'region' && isOn(field.val3) && !value) return [`${field.val1} 必填`, field]
    if (!fits(field, value)) return [`${field.val1} 格式错误`, field]
  }
  return undefined
}
