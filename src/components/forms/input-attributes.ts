/** What the fields beside this file pass on to their `<input>`. */
export interface InputAttributes {
  autocomplete?: string
  disabled?: boolean
  /** The page has keys of its own. */
  inputmode?: 'none'
  maxlength?: number | string
  name?: string
  placeholder?: string
  readonly?: boolean
  onBlur?: (event: FocusEvent) => void
  onFocus?: (event: FocusEvent) => void
  onKeydown?: (event: KeyboardEvent) => void
}
