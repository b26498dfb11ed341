import { isOn, isSet, same, toList, toNumber } from '@/app'
import type { FormRecord, ListedField } from '@/records/form-record'

/** How a filled-in form stands, with the colour of the word. */
export function recordState({ status, payorderid, paystatus }: FormRecord): [word: string, colour: string] {
  if (same(status, 1)) return ['已确认', 'var(--green)']
  if (same(status, 2)) return ['已驳回', 'var(--red)']
  if (!same(status, 0)) return ['', '']
  return toNumber(payorderid) && !isOn(paystatus) ? ['待支付', 'var(--red)'] : ['待确认', '#5a5ac8']
}

/** Its fields with what was entered, each at its own place: hidden ones keep theirs. */
export function entriesOf(record: FormRecord, fields: ListedField[] | undefined) {
  return toList(fields).map((field, place) => ({
    field,
    value: record[`form${place}`],
    isListed: !isSet(field.hidden) && !!toNumber(field.val12),
  }))
}
