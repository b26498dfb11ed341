import { platform } from './device'
import { NotAvailable } from './not-available'

/** An iPhone asks for the camera by itself, and fails with this from the first refusal on. */
export class NoCamera extends Error {}

/** The text of a scanned code, nothing when the member leaves the scanner. */
export async function scanCode(): Promise<string | undefined> {
  if (platform() === 'web' && !(await hasCamera())) return undefined
  const { CapacitorBarcodeScanner, CapacitorBarcodeScannerTypeHint } =
    await import('@capacitor/barcode-scanner')
  const hint = CapacitorBarcodeScannerTypeHint.ALL
  return CapacitorBarcodeScanner.scanBarcode({ hint, cancelButtonAccessibilityLabel: '关闭' }).then(
    ({ ScanResult }) => ScanResult || undefined,
    ({ code }: { code?: string }) => {
      if (code === 'OS-PLUG-BARC-0007') throw new NoCamera()
      return undefined
    },
  )
}

/** In a browser the scanner can't be left when it gets no camera. False when the member declines. */
async function hasCamera(): Promise<boolean> {
  try {
    const camera = await navigator.mediaDevices.getUserMedia({ video: true })
    camera.getTracks().forEach((track) => track.stop())
    return true
  } catch (failure) {
    if (failure instanceof DOMException && failure.name === 'NotAllowedError') return false
    throw new NotAvailable('没有可用的摄像头')
  }
}
