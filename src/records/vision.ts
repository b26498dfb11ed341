type Eye = 'right' | 'left'

/** What stands in a prescription once for each eye: sphere, cylinder, axis, addition, pupil distance, corrected vision. */
export type EyeValue = 'degress_' | 'ats_' | 'ats_z' | 'add_' | 'ipd_' | 'correction_'

/** A prescription for glasses. Its optical values are texts such as "-1.25". */
export interface VisionRecord extends Partial<Record<`${EyeValue}${Eye}`, number | string>> {
  id: number | string
  name: string
  /** 1 near, 2 far, 3 both. */
  type: number | string
  /** Whether there is astigmatism. */
  is_ats?: number | string
  /** 1: the distance of the pupils is told for each eye, 0: once, in `ipd`. */
  double_ipd?: number | string
  ipd?: number | string
  check_time?: string
  remark?: string
  nickname?: string
  age?: number | string
  /** 1 male, 2 female. */
  sex?: number | string
  tel?: string
}
