import { platform } from './device'

/** False when the phone doesn't let the text in, for example without a tap. */
export async function copyText(text: string): Promise<boolean> {
  if (!text) return false
  try {
    if (platform() === 'web') await navigator.clipboard.writeText(text)
    else await (await import('@capacitor/clipboard')).Clipboard.write({ string: text })
    return true
  } catch {
    return copyByHand(text)
  }
}

/** Pages served without https have no clipboard of their own. */
function copyByHand(text: string): boolean {
  const field = document.createElement('textarea')
  field.value = text
  field.style.cssText = 'position:fixed;opacity:0'
  document.body.append(field)
  field.select()
  const copied = document.execCommand('copy')
  field.remove()
  return copied
}
