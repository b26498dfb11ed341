/** What stands on a card: a code, or a link that ends with it; of several numbers joined by "," the last one. */
export function scannedCode(text: string): string {
  const found = text.includes('?') ? text.split('=').at(-1)! : text
  return found.split(',').at(-1)!
}
