import type { FormField } from './form'
import type { Loose } from '@/records/loose'

type Entry = string | string[] | undefined

/** A field of a form whose entries are listed. */
export interface ListedField extends FormField {
  /** 1: shown in lists. */
  val12?: Loose
  hidden?: unknown
}

/** A form that a member has filled in. Its entries stand under "form0", "form1" ... by the field's place. */
export interface FormRecord {
  id: Loose
  /** The form that it answers. */
  formid?: Loose
  title?: string
  formcontent?: ListedField[]
  /** 0 awaiting confirmation, 1 confirmed, 2 rejected. */
  status: Loose
  /** What the form costs. */
  payorderid?: Loose
  paystatus?: Loose
  createtime?: string
  /** 1: the record has a place, whose distance is shown. */
  show_distance?: Loose
  distance?: string
  adr_lat?: Loose
  adr_lon?: Loose
  custom_number_text?: string
  custom_number?: Loose
  [entry: `form${number}`]: Entry
}
