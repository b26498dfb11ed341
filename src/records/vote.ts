type Value = number | string

/** A contest in which members vote for entrants. */
export interface ContestRecord {
  id: Value
  name?: string
  banner?: string
  /** The ground of its pages, and the colour of figures and buttons; each also as "255,104,59". */
  color1: string
  color2: string
  color1rgb?: string
  joinnum?: Value
  helpnum?: Value
  readcount?: Value
  /** Unix seconds. */
  starttime?: Value
  endtime?: Value
  /** 0 cards, 1 rows. */
  listtype?: Value
  /** What the buttons to vote say. */
  helptext: string
  /** What a vote must prove: 1 a code picture, 2 a code sent to the phone. */
  help_check?: Value
  /** 1: one can enter. */
  canapply?: Value
  /** What a vote costs: 1 points, 2 money. */
  pay_type?: Value
  pay_score?: Value
  pay_money?: Value
  /** How many votes the member has cast in it so far. */
  mynum?: Value
}

export interface EntrantRecord {
  id: Value
  number: Value
  name: string
  pic?: string
  helpnum: Value
  /** The place in the ranking. */
  mingci?: Value
}

/** What the pages of a contest have in common; a vote answers it too. */
export interface ContestAnswer {
  info: ContestRecord
  nowtime?: Value
}

/** One entrant with the contest. */
export interface EntrantAnswer extends ContestAnswer {
  /** 1: the entrants show films. */
  toupiao_type?: Value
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
  id: Value
  name: string
  tel: string
  pics: string[]
  videos: string[]
  detail_txt: string
  /** 0 under review, 1 takes part, 2 refused. */
  status: Value
  reason?: string
}
