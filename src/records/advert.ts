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

export type Setting = number | string
