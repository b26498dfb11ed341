import { isOn, same } from '@/app'
import type { AdvertSettings } from '@/records/advert'

/** The ways to skip the advert: at its own edge, at the bottom of the screen, or both. */
export function waysOut(isVideo: boolean, param: AdvertSettings) {
  const covers = isOn(param.ggcover)
  const atBottom = same(param.skiptype, 2)
  const atEdge = covers ? !atBottom : !isVideo
  const bottomShows = same(param.showgg, 2) || (isOn(param.showgg) && covers)
  return {
    edge: isOn(param.ggskip) && atEdge,
    bottom: isOn(param.ggskip) && atBottom && bottomShows,
  }
}
