import { isOn, isSet, same, toNumber } from '@/app'
import type { EyeValue, VisionRecord } from '@/records/vision'

/** All values from one to another, as opticians write them: "-1.25", "0.00", "+1.25". */
function series(from: number, to: number, step: number, { decimals = 2, sign = '' } = {}): string[] {
  const count = Math.round((to - from) / step) + 1
  return Array.from({ length: count }, (_, place) => {
    const value = from + place * step
    return (value > 0 ? sign : '') + value.toFixed(decimals)
  })
}

const spheres: Record<string, string[]> = {
  1: series(-18, 0, 0.25),
  2: series(0, 10, 0.25, { sign: '+' }),
  3: series(-18, 10, 0.25, { sign: '+' }),
}
const perEye: Partial<Record<EyeValue, string[]>> = {
  ats_: series(-6, 0, 0.25),
  ats_z: series(0, 180, 1, { decimals: 0 }),
  add_: series(0.5, 4, 0.25),
  ipd_: series(15, 40, 0.5),
}
export const pupilDistances = series(45, 80, 0.5)

/** What can be chosen; corrected vision is in the operator's own words. */
export function choicesOf(value: EyeValue, type: unknown, visions: string[]): string[] {
  if (value === 'degress_') return spheres[String(type)] ?? spheres[1]
  return perEye[value] ?? visions
}

/** What is entered: every optical value as its text, "" while none is chosen. */
export type VisionEntry = Required<{ [key in keyof Omit<VisionRecord, 'id'>]: string }>

const eyes = ['right', 'left'] as const
const zero = '0.00'

const empty: VisionEntry = {
  name: '',
  type: '1',
  is_ats: '0',
  double_ipd: '0',
  ipd: '',
  degress_right: zero,
  degress_left: zero,
  ats_right: zero,
  ats_left: zero,
  ats_zright: '',
  ats_zleft: '',
  add_right: '',
  add_left: '',
  ipd_right: '',
  ipd_left: '',
  correction_right: '',
  correction_left: '',
  check_time: '',
  remark: '',
  nickname: '',
  age: '',
  sex: '',
  tel: '',
}

/**
 * The form for a stored record. A value is read as the choice that is worth the same; one that no list has stays
 * exactly as it is, since glasses are made from it.
 */
export function entryOf(record: Partial<VisionRecord> | undefined, visions: string[]): VisionEntry {
  // Spheres and cylinders may be 0; anything else that is was never chosen.
  const isChosen = (key: string, value: unknown) =>
    /^(degress|ats)_|^(is_ats|double_ipd)$/.test(key) || isSet(value)
  const stored = Object.entries(record ?? {}).filter(
    ([key, value]) => key in empty && (value ?? '') !== '' && isChosen(key, value),
  )
  const entry = { ...empty, ...Object.fromEntries(stored.map(([key, value]) => [key, String(value)])) }
  const written = (value: string, choices: string[]) =>
    choices.find((choice) => value !== '' && (same(choice, value) || Number(choice) === Number(value))) ??
    value
  for (const eye of eyes) {
    for (const value of ['degress_', 'ats_', 'ats_z', 'add_', 'ipd_', 'correction_'] as const) {
      const key = `${value}${eye}` as const
      entry[key] = written(entry[key], choicesOf(value, entry.type, visions))
    }
  }
  entry.ipd = written(entry.ipd, pupilDistances)
  return entry
}

/** Another kind of vision has other spheres, so they are chosen anew. */
export function changeType(entry: VisionEntry, type: string) {
  Object.assign(entry, { type, degress_right: zero, degress_left: zero })
}

/** What is saved: only what the form shows, and the cylinders always. */
export function savedOf(entry: VisionEntry): Partial<VisionEntry> {
  const saved: Partial<VisionEntry> = { ...entry }
  const drop = (...keys: (keyof VisionEntry)[]) => keys.forEach((key) => delete saved[key])
  if (toNumber(entry.type) !== 3) drop('add_right', 'add_left')
  if (isOn(entry.double_ipd)) drop('ipd')
  else drop('ipd_right', 'ipd_left')
  return saved
}
