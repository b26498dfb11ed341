import type { PageBlock } from './page-block'
import type { ProductRecord } from './product'
import type { Loose } from '@/records/loose'

/** By what a course lets its members go on. Its page and each of its chapters bring it along. */
export interface CourseRules {
  /** 1: the chapters are studied from the top down. */
  orderlearn?: Loose
  /** 1: a chapter's quiz must be passed before the next one. */
  learnhg?: Loose
  /** 1: there is a quiz of the whole course, once `count` has come to `kccount`. */
  isdt?: Loose
  count?: Loose
  kccount?: Loose
  /** 1: the member has bought the course. */
  ispay?: Loose
  /** 0: everybody may study it. */
  price?: Loose
}

/** A course as lists and its own page show it. */
export interface CourseRecord extends Omit<ProductRecord, 'sell_price'>, CourseRules {
  /** How often it was looked at. */
  readnum?: Loose
  /** How many chapters it has. */
  kcnum?: Loose
}

/** A chapter in the catalogue of its course. */
export interface CourseEntry {
  id: Loose
  name: string
  /** 1 text, 2 sound, 3 film. */
  kctype?: Loose
  video_duration?: Loose
  /** Its length, as it is shown. */
  duration?: string
  /** 1: open to everybody. */
  ismianfei?: Loose
  /** How far the member is: a percentage, or "已学完". */
  jindu?: Loose
  study_status?: Loose
  /** 1: it has a quiz; 1: that is passed. */
  tiku_status?: Loose
  record_status?: Loose
}

/** The chapter that is being studied. */
export interface CourseChapter extends CourseRules {
  id: Loose
  kcid: Loose
  name?: string
  pic?: string
  kctype?: Loose
  detail?: PageBlock[] | string
  voice_url?: string
  video_url?: string
  video_duration?: Loose
  /** Where the member has stopped, in seconds. */
  startTime?: Loose
  /** With `ismianfei`: only so many seconds of the film are free. */
  mianfei_time?: Loose
  ismianfei?: Loose
  /** It is a mere link. */
  jumpurl?: string
  /** 1: nobody skips forward before it is complete. */
  isjinzhi?: Loose
  /** Its place in the catalogue; negative when it has none. */
  learnkey?: Loose
  /** The end of its film brings points. */
  is_give_score?: Loose
}

/** A quiz that was taken. */
export interface QuizRecord {
  id: Loose
  kcid: Loose
  mlid?: Loose
  name?: string
  /** Right answers, and questions. */
  right: Loose
  total: Loose
  /** 1: passed. */
  ispass?: Loose
  /** Where the certificate is that it has brought. */
  certificate_url?: string
  createtime?: string
}

/** A question that was answered wrongly. */
export interface QuizFault {
  id: Loose
  title: string
  answer?: string
  right_answer: string
  explain?: string
}

/** Somebody who teaches. */
export interface Lecturer {
  id?: Loose
  name: string
  headimg?: string
  tel?: string
  /** What they teach, in their own words. */
  desc?: string
}
