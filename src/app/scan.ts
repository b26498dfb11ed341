import { NotAvailable } from '@/phone/not-available'
import { scanCode } from '@/phone/scan'
import { error } from './dialogs'

/** The text of a scanned code. Nothing when the member leaves the scanner, or is told why there is none. */
export async function scan(): Promise<string | undefined> {
  try {
    return await scanCode()
  } catch (failure) {
    if (!(failure instanceof NotAvailable)) throw failure
    error(failure.message)
    return undefined
  }
}
