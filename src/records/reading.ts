import type { Loose } from '@/records/loose'

/** What everybody reads today. */
export interface DailyReading {
  id?: Loose
  name: string
  /** A recording of it, and how long that is. */
  voice_url?: string
  voice_duration?: string
  content?: string
  fabutime?: string
  tourldata?: { tourl: string; tourlpic: string }[]
  /** The member has shared a thought. */
  is_ganwu?: Loose | boolean
  can_daka?: Loose | boolean
  /** 0: not yet checked in. */
  is_daka?: Loose
}

/** What somebody thought when reading it. */
export interface Thought {
  id: Loose
  mid: Loose
  headimg?: string
  nickname?: string
  createtime?: string
  ganwu: string
  share_num?: Loose
  is_star?: Loose
  star_num?: Loose
}
