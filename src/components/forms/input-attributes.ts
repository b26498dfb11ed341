/** What the fields beside this file pass on to their `<input>`. */
export interface InputAttributes {
  autocomplete?: string
  disabled?: boolean
  /** The page has keys of its own. */
  inputmode?: 'none'
  name?: string
  placeholder?: string
  readonly?: boolean
}
