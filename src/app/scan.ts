import { platform } from '@/phone/device'
import { NotAvailable, Refused } from '@/phone/not-available'
import { hasCamera, scanCode } from '@/phone/scan'
import { offerSettings, requestPermissions } from './android-privacy'
import { error } from './dialogs'

/** The text of a scanned code. Nothing when the member leaves the scanner, or is told why there is none. */
export async function scan(): Promise<string | undefined> {
  if ((await requestPermissions('CAMERA')) !== 1) return undefined
  try {
    if (platform() !== 'web') return await scanCode()
    return (await hasCamera()) ? (await import('./scanner-control')).showScanner() : undefined
  } catch (failure) {
    if (failure instanceof Refused) offerSettings()
    else if (failure instanceof NotAvailable) error(failure.message)
    else throw failure
    return undefined
  }
}
