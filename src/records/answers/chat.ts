/*
 * Types the staff's list of conversations, each row a chat message with its member added.
 */
import type { KefuMessage } from '@/records/chat'
import type { Loose } from '@/records/loose'
import type { StaffRights } from '@/records/staff'

export interface ChatAnswers {
  'ApiAdminKefu/index': {
    datalist: Conversation[] | ''
    auth_data?: StaffRights
  }
}

/**
 * An intersection, so a row can go wherever a KefuMessage is taken.
 */
export type Conversation = KefuMessage & { mid: Loose; nickname?: string; noread?: Loose }
