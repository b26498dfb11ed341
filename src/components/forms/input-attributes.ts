/** What the fields beside this file pass on to their `<input>`. */
export interface InputAttributes {
  autocomplete?: string
  disabled?: boolean
  name?: string
  placeholder?: string
  readonly?: boolean
}
