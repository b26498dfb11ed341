import { launchData } from './launch-data'
import { toNumber } from './values'

/** A page's or the launch's options: raw text, as the link had it. Pages decode their own. */
export type Options = Record<string, string>

/** An encoded option as text; what is no valid encoding stays as it is. */
export function decodeOption(value = ''): string {
  try {
    return decodeURIComponent(value)
  } catch {
    return value
  }
}

/** The query of a link as a record, undecoded. */
export function getparams(link: string): Options {
  const query = link.split('?')[1]
  if (!query) return {}
  return Object.fromEntries(query.split('&').map((pair) => pair.split('=') as [string, string]))
}

/**
 * Normalises options in place. Share links carry theirs in `scene`: pairs such as pid_12 and id_5 joined by
 * "-", each becoming a key of its own.
 */
export function getopts(options: Options): Options {
  if (options.frompage) options.frompage = options.frompage.replace('amp;', '')
  for (const pair of options.scene?.split('-') ?? []) {
    const [key, value] = pair.split('_')
    if (key) options[key] = value
  }
  return options
}

/** `link` with `pairs` added to its query. */
export function withQuery(link: string, pairs: string): string {
  return pairs ? link + (link.includes('?') ? '&' : '?') + pairs : link
}

/** The host of a web address, with its port; "" for what is none. */
export function hostOf(address: string): string {
  try {
    return new URL(address, location.href).host
  } catch {
    return ''
  }
}

/** The absolute path of a link, without its query, resolved against the directory of `current`. */
export function resolvePath(link: string, current = ''): string {
  const path = link.split('?')[0]
  if (path.startsWith('/')) return path.slice(1)
  const directory = current.split('/').slice(0, -1)
  for (const step of path.split('/')) {
    if (step === '..') directory.pop()
    else if (step !== '.') directory.push(step)
  }
  return directory.join('/')
}

/** The cashier for what is to be paid. */
export function cashierLink(payorderid: number | string | undefined): string {
  return `/pagesExt/pay/pay?id=${payorderid}`
}

/** The home of a merchant; 0 is the operator's own shop. */
export function merchantLink(bid: number | string | undefined): string {
  return toNumber(bid) > 0 ? `/pagesExt/business/index?id=${bid}` : launchData.indexurl
}
