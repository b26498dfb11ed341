/*
 * Types the answers about tickets for staff and members, keyed by endpoint. One generic answer
 * serves three detail endpoints: `formdetail` fills it with field groups, the other two with plain
 * form fields, so code for one doesn't fit the other.
 */
import type { FormField } from '@/records/form'
import type { Loose } from '@/records/loose'
import type { ProgressEntry, TicketAnswer, FieldGroup, TicketRecord } from '@/records/ticket'

export interface TicketsAnswers {
  'ApiAdminWorkorder/formdetail': TicketAnswer<FieldGroup>
  'ApiAdminWorkorder/formlog': {
    data: TicketRecord[] | ''
    /** The types of ticket. */
    catelist?: { id: Loose; name: string }[] | ''
  }
  'ApiAdminWorkorder/getliucheng': {
    datalist?: TicketFlow[]
  }
  'ApiAdminWorkorder/myformdetail': TicketAnswer<FormField>
  'ApiAdminWorkorder/updatecate': {
    clist?: Category[]
    cids?: Loose[] | ''
    cnames?: string
  }
  'ApiWorkorder/detail': TicketAnswer<FormField>
  'ApiWorkorder/index': {
    data?: TicketType[]
  }
  'ApiWorkorder/selectjindu': {
    data?: ProgressEntry[]
  }
}

/** A step that staff can take with a ticket. */
export interface TicketFlow {
  id: Loose
  name: string
}

/**
 * A tree of any depth: a walk ends where `child` is absent, '' or an empty array.
 */
interface Category {
  id: Loose
  name: string
  child?: Category[] | ''
}

interface TicketType {
  id: Loose
  name: string
  content?: FormField[] | ''
  /** 1: it takes a fee. */
  payset?: Loose
  money?: Loose
}
