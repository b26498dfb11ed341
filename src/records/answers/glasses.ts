/*
 * Types the add reply, whose detail may miss any field of a VisionRecord, and a list of glass
 * records.
 */
import type { GlassRecord } from '@/records/order'
import type { VisionRecord } from '@/records/vision'

export interface GlassesAnswers {
  'ApiGlass/add': {
    set?: { vision?: string[] }
    detail?: Partial<VisionRecord>
  }
  'ApiGlass/myrecord': { data: GlassRecord[] | '' }
}
