import type { FormField } from '@/records/form'
import type { Loose } from '@/records/loose'

/** A field whose phone number may have to be proved by a code. */
export type LevelField = FormField & { val6?: Loose }

/** A level that the member can apply for. */
export interface LevelRecord {
  id: Loose
  name: string
  explain?: string
  /** Set: it asks for a code. */
  apply_code?: Loose
  can_apply?: Loose
  applytj?: string
  apply_paytxt?: string
  apply_paymoney?: Loose
  /** 1: the member meets the conditions. */
  applytj_reach?: Loose
  apply_formdata?: LevelField[]
  /** 1 a province, 2 with its city, 3 with its district, 10 a large area. */
  areafenhong?: Loose
  is_agree?: Loose
  agree_content?: string
  can_up?: Loose
  up_condition_show?: Loose
  autouptj?: string
}

export interface LevelAnswer {
  userinfo: { levelid: Loose }
  userlevel?: LevelRecord | ''
  sysset?: { name?: string }
  aglevelList?: LevelRecord[]
  levelupcode?: Loose
  bgset?: { title?: string; bgcolor?: string; bgimg?: string; level_name?: string }
  largearea?: string[]
  need_school?: Loose
  school_id?: Loose
  gradelist?: { id: Loose; name: string; classlist?: { id: Loose; name: string }[] }[]
}
