import type { Loose } from '@/records/loose'

/** A contest in which members vote for entrants. */
export interface ContestRecord {
  id: Loose
  name?: string
  banner?: string
  /** The ground of its pages, and the colour of figures and buttons; each also as "255,104,59". */
  color1: string
  color2: string
  color1rgb?: string
  joinnum?: Loose
  helpnum?: Loose
  readcount?: Loose
  /** Unix seconds. */
  starttime?: Loose
  endtime?: Loose
  /** 0 cards, 1 rows. */
  listtype?: Loose
  /** What the buttons to vote say. */
  helptext: string
  /** What a vote must prove: 1 a code picture, 2 a code sent to the phone. */
  help_check?: Loose
  /** 1: one can enter. */
  canapply?: Loose
  /** What a vote costs: 1 points, 2 money. */
  pay_type?: Loose
  pay_score?: Loose
  pay_money?: Loose
  /** How many votes the member has cast in it so far. */
  mynum?: Loose
}

export interface EntrantRecord {
  id: Loose
  number: Loose
  name: string
  pic?: string
  helpnum: Loose
  /** The place in the ranking. */
  mingci?: Loose
}

/** What the pages of a contest have in common; a vote answers it too. */
export interface ContestAnswer {
  info: ContestRecord
  nowtime?: Loose
}

/** One entrant with the contest. */
export interface EntrantAnswer extends ContestAnswer {
  /** 1: the entrants show films. */
  toupiao_type?: Loose
  detail: EntrantRecord & {
    pics?: string[] | ''
    videos?: string[] | ''
    /** As the entrant has typed it, and with markup. */
    detail_txt?: string
    detail?: string
  }
}

/** The member's own entry, as it was sent. */
export interface OwnEntry {
  id: Loose
  name: string
  tel: string
  pics: string[]
  videos: string[]
  detail_txt: string
  /** 0 under review, 1 takes part, 2 refused. */
  status: Loose
  reason?: string
}
