import { NotAvailable, Refused } from './not-available'

/** The text of a code that the phone has scanned, nothing when the member leaves the scanner. */
export async function scanCode(): Promise<string | undefined> {
  const {
    CapacitorBarcodeScanner,
    CapacitorBarcodeScannerAndroidScanningLibrary: library,
    CapacitorBarcodeScannerTypeHint: hints,
  } = await import('@capacitor/barcode-scanner')
  return CapacitorBarcodeScanner.scanBarcode({
    hint: hints.ALL,
    cancelButtonAccessibilityLabel: '关闭',
    android: { scanningLibrary: library.ZXING },
  }).then(
    ({ ScanResult }) => ScanResult || undefined,
    ({ code }: { code?: string }) => {
      // An iPhone asks for the camera by itself, and says so from the first refusal on.
      if (code === 'OS-PLUG-BARC-0007') throw new Refused()
      return undefined
    },
  )
}

/** Asks for the camera of a browser. False when the member declines. */
export async function hasCamera(): Promise<boolean> {
  try {
    const camera = await navigator.mediaDevices.getUserMedia({ video: true })
    camera.getTracks().forEach((track) => track.stop())
    return true
  } catch (failure) {
    if (failure instanceof DOMException && failure.name === 'NotAllowedError') return false
    throw new NotAvailable('没有可用的摄像头')
  }
}

/** Shows what a browser's camera sees in the element with this id, and reads codes in it until the answer is called. */
export function watchForCode(id: string, found: (text: string) => void): () => void {
  const watching = import('html5-qrcode').then(async ({ Html5Qrcode }) => {
    const camera = new Html5Qrcode(id)
    await camera.start({ facingMode: 'environment' }, { fps: 10 }, found, undefined)
    return camera
  })
  return () => void watching.then((camera) => camera.stop())
}
