import { platform } from './device'
import { openInSystem } from './outside'

/** Keeps a file of the platform on the phone. On a phone its browser opens it, which can store it anywhere. */
export function saveFile(address: string) {
  if (platform() !== 'web') return openInSystem(address)
  const link = document.createElement('a')
  link.href = address
  link.download = ''
  link.target = '_blank'
  link.rel = 'noopener'
  link.click()
}

/**
 * Lets the member choose files from album, camera or folders; an empty list when they choose none. No phone can be told
 * how many there may be. An Android phone
 * opens its camera only where it is asked for, and then nothing else.
 */
export function chooseFiles(accept: string, count = 1, fromCamera = false): Promise<File[]> {
  return new Promise((resolve) => {
    const field = document.createElement('input')
    field.type = 'file'
    field.accept = accept
    if (fromCamera) field.setAttribute('capture', '')
    else field.multiple = count > 1
    const end = () => {
      field.remove()
      resolve([...(field.files ?? [])])
    }
    field.onchange = field.oncancel = end
    // Safari may forget a field that stands nowhere before the member has chosen.
    field.hidden = true
    document.body.append(field)
    field.click()
  })
}
