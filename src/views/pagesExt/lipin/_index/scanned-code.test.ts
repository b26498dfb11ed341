/*
 * Pins how `scannedCode` cuts a bare code, a comma-joined number or a link down to the code it
 * ends with.
 */
import { expect, it } from 'vitest'
import { scannedCode } from './scanned-code'

it.each([
  ['XM-2026', 'XM-2026'],
  ['A=1', 'A=1'],
  ['2026,0007', '0007'],
  ['https://shop.example/h5/1.html#/pages/lipin/index?dhcode=XM7', 'XM7'],
  ['https://shop.example/?cardno=12&dhcode=XM7', 'XM7'],
  ['https://shop.example/?dhcode=12,XM7', 'XM7'],
])('%s: %s', (text, code) => expect(scannedCode(text)).toBe(code))
