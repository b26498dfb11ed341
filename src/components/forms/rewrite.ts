/** Puts a text into a field that is being typed in. What stood behind the caret still does, blanks aside. */
export function rewrite(field: HTMLInputElement, text: string) {
  if (field.value === text) return
  const solid = (part: string) => part.replaceAll(' ', '').length
  const behind = solid(field.value.slice(field.selectionEnd ?? undefined))
  let caret = text.length
  while (caret > 0 && solid(text.slice(caret)) < behind) caret--
  field.value = text
  field.setSelectionRange(caret, caret)
}
