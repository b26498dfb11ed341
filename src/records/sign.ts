import type { Loose } from '@/records/loose'

/** Who signs in day after day, as the ranking lists them. */
export interface SignRank {
  nickname: string
  signtimeslx: Loose
}

/** The daily sign-in of a member. */
export interface SignAnswer {
  /** 2 has a calendar. */
  style?: Loose
  signset: {
    bgpic?: string
    /** 1: signing in is paid for, and a bonus pool is shared. */
    ispay?: Loose
    isshowbonus?: Loose
    payprice?: Loose
    /** Rules, as HTML. */
    guize?: string
  }
  /** The points, and how many days in a row the member has signed in. */
  userinfo: { score: Loose; signtimeslx: Loose }
  hassign?: Loose | boolean
  /** 1: a missed day may be made up for, `endDate` at the latest. */
  is_forget?: Loose
  endDate?: string
  /** The calendar and its marked days. */
  start_date?: string
  end_date?: string
  selectedDate?: string[]
  /** The points that each day in a row brings. */
  rewards?: Loose[]
  cynum?: Loose
  bonusprice?: Loose
  /** The ranking, if it is to be shown. */
  display?: Loose | boolean
  list?: SignRank[] | ''
}
