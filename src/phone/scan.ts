/** The text of a scanned code, nothing when the member leaves the scanner. */
export async function scanCode(): Promise<string | undefined> {
  const { CapacitorBarcodeScanner, CapacitorBarcodeScannerTypeHint } =
    await import('@capacitor/barcode-scanner')
  const hint = CapacitorBarcodeScannerTypeHint.ALL
  return CapacitorBarcodeScanner.scanBarcode({ hint, cancelButtonAccessibilityLabel: '关闭' }).then(
    ({ ScanResult }) => ScanResult || undefined,
    () => undefined,
  )
}
