/** "Done" on the keyboard puts it away, and sends nothing that the member hasn't looked at. */
export function putAway(event: KeyboardEvent) {
  if (event.key !== 'Enter' || !(event.target instanceof HTMLInputElement)) return
  event.preventDefault()
  event.target.blur()
}
