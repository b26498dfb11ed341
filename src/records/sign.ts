type Value = number | string

/** Who signs in day after day, as the ranking lists them. */
export interface SignRank {
  nickname: string
  signtimeslx: Value
}

/** The daily sign-in of a member. */
export interface SignAnswer {
  /** 2 has a calendar. */
  style?: Value
  signset: {
    bgpic?: string
    /** 1: signing in is paid for, and a bonus pool is shared. */
    ispay?: Value
    isshowbonus?: Value
    payprice?: Value
    /** Rules, as HTML. */
    guize?: string
  }
  /** The points, and how many days in a row the member has signed in. */
  userinfo: { score: Value; signtimeslx: Value }
  hassign?: Value | boolean
  /** 1: a missed day may be made up for, `endDate` at the latest. */
  is_forget?: Value
  endDate?: string
  /** The calendar and its marked days. */
  start_date?: string
  end_date?: string
  selectedDate?: string[]
  /** The points that each day in a row brings. */
  rewards?: Value[]
  cynum?: Value
  bonusprice?: Value
  /** The ranking, if it is to be shown. */
  display?: Value | boolean
  list?: SignRank[] | ''
}
