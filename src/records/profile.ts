import type { FormField } from '@/records/form'

/** Who a member is, as their own pages show it. */
export interface ProfileInfo {
  id?: number | string
  headimg?: string
  nickname?: string
  realname?: string
  /** 1 male, 2 female. */
  sex?: number | string
  birthday?: string
  tel?: string
}

/** What was answered at the registration. */
export type RegisteredField = FormField & { content?: string | string[] }
