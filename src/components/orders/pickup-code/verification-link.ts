import { App } from '@/app'

/** What a customer's code names: the kind of record, the record, and how many uses of it are meant, if it says. */
export interface CustomerCode {
  type: string
  co: string
  hxnum: string
}

/** Nothing for any other code. Only the first three pieces of its query count, each as it stands. */
export function readCode(text: string): CustomerCode | undefined {
  const pieces = (text.split('?')[1] ?? '').split('&').slice(0, 3)
  const { type, co, hxnum = '' } = Object.fromEntries(pieces.map((piece) => piece.split('=')))
  return type && co ? { type, co, hxnum } : undefined
}

/** The customer's code that the staff scan now. Nothing when they leave the scanner, or are told that it is none. */
export async function scanCustomerCode(): Promise<CustomerCode | undefined> {
  const text = await App.scan()
  if (!text) return undefined
  const code = readCode(text)
  if (!code) await App.alert('识别错误')
  return code
}

/** The screen on which staff see what a code stands for; verifying it is a step of its own there. */
export const verificationLink = ({ type, co, hxnum }: CustomerCode, screen = '/admin/hexiao/hexiao') =>
  `${screen}?type=${type}&co=${co}${hxnum && `&hxnum=${hxnum}`}`
