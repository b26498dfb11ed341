import { isOn, same } from '@/app/values'

type Setting = number | string

/** What the operator has set for the advert. */
export interface AdvertSettings {
  /** 1: it fills the screen. */
  ggcover?: Setting
  /** 1: it may be skipped. */
  ggskip?: Setting
  /** 2: by a button at the bottom. */
  skiptype?: Setting
  /** 0: on the first start only. */
  cishu?: Setting
  showgg?: Setting
}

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
