/** A node of a category tree. */
export interface Category {
  id: number | string
  name: string
  pic?: string
  banner?: string
  child?: Category[]
  /** 1: where it can be folded, it is. */
  ishide?: number | string
}
