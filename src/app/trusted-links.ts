import { globalData } from './global-data'
import { hostOf } from './links'

/** What the operator has put on the pages of their own design. */
const designed = new Set<string>()

export function trustLinks(links: (string | undefined)[]) {
  for (const link of links) if (link) designed.add(link)
}

/**
 * Whether a link may tell who the member is. Merchants write links into their texts and anybody prints codes, so one
 * that leads away from the platform may not, unless the operator themselves has set it.
 */
export function isTrusted(link: string): boolean {
  const { menudata, initdata, pre_url } = globalData
  if (designed.has(link) || link === initdata.kfurl) return true
  if (menudata.list.some(({ pagePath }) => pagePath === link)) return true
  // A page of the app may be told to show an address, however often that is encoded.
  const addresses = decodeFully(link).match(/https?:\/\/((?!https?:\/\/).)*/gis) ?? []
  const isOwn = (address: string) => hostOf(address) === hostOf(pre_url)
  return !/^miniProgram::/i.test(link) && addresses.every(isOwn)
}

function decodeFully(link: string): string {
  const decoded = link.replace(/%[0-7][\da-f]/gi, (code) => String.fromCharCode(parseInt(code.slice(1), 16)))
  return decoded === link ? link : decodeFully(decoded)
}
