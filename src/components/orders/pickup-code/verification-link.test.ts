/*
 * Checks the way from a scanned text to the staff's link in one go: only a code with both `type`
 * and `co` leads anywhere.
 */
import { expect, it } from 'vitest'
import { readCode, verificationLink } from './verification-link'

const screen = '/admin/hexiao/hexiao'

// Three pieces of the query are read, so an `hxnum` in fourth place is lost. Where `type` comes
// twice among them, the later one wins.
it.each([
  ['https://shop.example/h5/1.html#/admin/hexiao/hexiao?type=shop&co=77', `${screen}?type=shop&co=77`],
  // What else a code holds goes nowhere, and neither does what comes late in it.
  [`${screen}?co=7%26a&type=shop&hxnum=2&url=/x`, `${screen}?type=shop&co=7%26a&hxnum=2`],
  [`${screen}?type=shop&co=77&st=3&hxnum=2`, `${screen}?type=shop&co=77`],
  [`${screen}?type=shop&co=77=8?type=coupon`, `${screen}?type=shop&co=77`],
  [`${screen}?type=shop&co=77&type=coupon`, `${screen}?type=coupon&co=77`],
  ['6901234567890', undefined],
  ['https://shop.example/?', undefined],
  ['https://shop.example/?type=shop', undefined],
  ['https://shop.example/?a=1&b=2&c=3&type=shop&co=77', undefined],
])('the code %s leads to %s', (text, link) => {
  const code = readCode(text)
  expect(code && verificationLink(code)).toBe(link)
})
