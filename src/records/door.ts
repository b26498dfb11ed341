import type { Loose } from '@/records/loose'

/** A door that opens from the app. */
export interface Door {
  id: Loose
  pic?: string
  title: string
  /** Yuan for an hour. */
  price?: Loose
}
