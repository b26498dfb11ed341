/*
 * Types what the form pages receive: activities, entries of form data, and records with their
 * detail. The formdetail reply comes in parts: form says how to show the record, formcontent lists
 * the fields, and detail is the record itself. FlatRecord also takes keys such as form1_val, where
 * a number must stand between form and the underscore; form_val wouldn't fit.
 */
import type { FormDataDetail, FormDataEntry } from '@/records/form-data'
import type { ListedField, FormRecord } from '@/records/form-record'
import type { Loose } from '@/records/loose'

export interface FormsAnswers {
  'ApiForm/formlist': { datalist: FormActivity[] | '' }
  'ApiFormdata/detail': {
    detail: FormDataDetail
  }
  'ApiFormdata/index': { datalist: FormDataEntry[] | '' }
  'ApiMy/formdetail': {
    form: {
      show_name?: Loose
      show_time?: Loose
      show_audit?: Loose
      payset?: Loose
      /** 1: the record has the colours of its form. */
      form_query?: Loose
      /**
       * Both colours apply only while form_query is 1, and either can still be missing then.
       */
      form_query_bgcolor?: string
      form_query_txtcolor?: string
    }
    formcontent: ListedField[]
    detail: FormRecord & {
      reason?: string
      is_other_fee?: Loose
      fee_items?: { name: string; money: Loose }[]
      money?: Loose
      paytype?: string
      paytime?: string
      isrefund?: Loose
      hexiao_status?: Loose
      hexiao_qr?: string
      /** The page that holds the form. */
      fromurl?: string
      edit_status?: Loose
      edit_name?: string
      againsubmit?: Loose
    }
    againname?: string
    /** Where a refusal leads. */
    redirect_url?: string
  }
  'ApiMy/formlog': {
    data: FormRecord[] | ''
  }
  'ApiMy/formlog2': {
    data: FlatRecord[] | ''
    queryform?: {
      show_title?: Loose
      log_title?: string
      desc?: string
      show_name?: Loose
      show_time?: Loose
    }
    redirect_url?: string
  }
}

/** A record with its first fields laid flat. */
export type FlatRecord = FormRecord & {
  background_color?: string
  /**
   * Optional at both levels: read a name as member?.nickname, or a record without a member throws.
   */
  member?: { realname?: string; nickname?: string }
} & { [entry: `form${number}_${'key' | 'val' | 'show'}`]: string | undefined }

interface FormActivity {
  id: Loose
  listpage_tourl?: string
  listpage_pic?: string
  listpage_title?: string
  listpage_description?: string
  starttime?: string
  /** How many have signed up. */
  count?: Loose
}
