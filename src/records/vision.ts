/** A member's glasses prescription. */
export interface VisionRecord {
  id: number | string
  name: string
}
