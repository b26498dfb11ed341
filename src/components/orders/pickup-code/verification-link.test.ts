import { expect, it } from 'vitest'
import { verificationLink } from './verification-link'

const screen = '/admin/hexiao/hexiao'

it.each([
  ['https://shop.example/h5/1.html#/admin/hexiao/hexiao?type=shop&co=77', `${screen}?type=shop&co=77`],
  // What else a code holds goes nowhere.
  [`${screen}?co=7%26a&type=shop&hxnum=2&st=3&url=/x`, `${screen}?type=shop&co=7%26a&hxnum=2`],
  [`${screen}?type=shop&co=77?type=coupon`, `${screen}?type=shop&co=77`],
  ['6901234567890', ''],
  ['https://shop.example/?type=shop', ''],
])('the code %s leads to %s', (text, link) => expect(verificationLink(text)).toBe(link))
