import { computed } from 'vue'
import { globalData } from './global-data'
import { getparams, resolvePath, type Options } from './links'
import { livePath } from './moved-pages'

/** Worked out once for each menu: every open page asks for its place. */
const places = computed(() =>
  globalData.menudata.list.map(({ pagePath }) => ({
    link: pagePath.replace(/^\//, ''),
    path: resolvePath(livePath(pagePath)),
    options: Object.entries(getparams(pagePath)),
  })),
)

/**
 * The place of a page in the operator's bottom menu, or -1. A page keeps it when opened with more options, but another
 * `id` is another page. Of several places the one that names most of its options is meant.
 */
export function menuPlace(path: string, opt: Options): number {
  const named = places.value.map(({ path: own, options }) => {
    const fits =
      own === path &&
      options.every(([key, value]) => opt[key] === value) &&
      (!opt.id || options.some(([key]) => key === 'id'))
    return fits ? options.length : -1
  })
  return named.indexOf(Math.max(0, ...named))
}

export function isMenuLink(link: string): boolean {
  return places.value.some((place) => place.link === link.replace(/^\//, ''))
}
