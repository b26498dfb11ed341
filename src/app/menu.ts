import { globalData } from './global-data'
import { getparams, livePath, resolvePath, type Options } from './links'

/** The place of a page in the operator's bottom menu, or -1. A page keeps it when opened with more options. */
export function menuPlace(path: string, opt: Options): number {
  return globalData.menudata.list.findIndex(
    ({ pagePath }) =>
      resolvePath(livePath(pagePath)) === path &&
      Object.entries(getparams(pagePath)).every(([key, value]) => opt[key] === value),
  )
}

export function isMenuLink(link: string): boolean {
  const absolute = (path: string) => path.replace(/^\//, '')
  return globalData.menudata.list.some(({ pagePath }) => absolute(pagePath) === absolute(link))
}
