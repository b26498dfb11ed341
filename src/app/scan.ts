import { NotAvailable } from '@/phone/not-available'
import { NoCamera, scanCode } from '@/phone/scan'
import { offerSettings, requestPermissions } from './android-privacy'
import { error } from './dialogs'

/** The text of a scanned code. Nothing when the member leaves the scanner, or is told why there is none. */
export async function scan(): Promise<string | undefined> {
  if ((await requestPermissions('CAMERA')) !== 1) return undefined
  try {
    return await scanCode()
  } catch (failure) {
    if (failure instanceof NoCamera) offerSettings()
    else if (failure instanceof NotAvailable) error(failure.message)
    else throw failure
    return undefined
  }
}
