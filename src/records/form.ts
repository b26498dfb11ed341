/** One field of a form that the operator has designed on the server. */
export interface FormField {
  id?: number | string
  /** The kind: "input", "radio", "upload" ... */
  key: string
  /** The label. */
  val1: string
  /** The placeholder, the list of choices, or the earliest and latest of a date or time. */
  val2?: string | string[] | Record<string, string>
  /** 1: required. */
  val3?: number | string
  /** What an input must hold: 2 a mobile number, 3 an identity-card number, 4 a mail address. */
  val4?: number | string
  /** A text before an input. */
  val5?: string
  /** The picture of an icon. */
  val8?: string
  input_type?: string
}

/** Entered values are kept and sent under "form0", "form1" ... by the field's place. */
export type FormValues = Record<string, FormValue>
export type FormValue = string | string[]
