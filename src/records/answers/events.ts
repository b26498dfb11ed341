/*
 * Types the list of events and the list of participants, whose rows must have an id and a
 * nickname.
 */
import type { Loose } from '@/records/loose'
import type { SignupEvent } from '@/records/event'

export interface EventsAnswers {
  'ApiHuodongBaoming/prolist': { datalist: SignupEvent[] | '' }
  'ApiHuodongBaoming/proorderlist': { datalist: Participant[] | '' }
}

interface Participant {
  id: Loose
  nickname: string
  headimg?: string
  num?: Loose
  createtime?: string
}
