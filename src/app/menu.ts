import { computed } from 'vue'
import { globalData } from './global-data'
import { getparams, livePath, resolvePath, type Options } from './links'

/** Worked out once for each menu: every open page asks for its place. */
const places = computed(() =>
  globalData.menudata.list.map(({ pagePath }) => ({
    link: pagePath.replace(/^\//, ''),
    path: resolvePath(livePath(pagePath)),
    options: Object.entries(getparams(pagePath)),
  })),
)

/** The place of a page in the operator's bottom menu, or -1. A page keeps it when opened with more options. */
export function menuPlace(path: string, opt: Options): number {
  return places.value.findIndex(
    (place) => place.path === path && place.options.every(([key, value]) => opt[key] === value),
  )
}

export function isMenuLink(link: string): boolean {
  return places.value.some((place) => place.link === link.replace(/^\//, ''))
}
