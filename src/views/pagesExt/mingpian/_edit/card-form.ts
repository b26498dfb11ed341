import { isOn, type Fault } from '@/app'
import type { BusinessCard, CardFields } from '@/records/business-card'

/** What is entered: everything as a text. */
export type CardEntry = Record<string, string>

const own = [
  'headimg',
  'bgpic',
  'realname',
  'touxian1',
  'touxian2',
  'touxian3',
  'address',
  'latitude',
  'longitude',
]

export function entryOf(
  card: BusinessCard,
  fields: CardFields,
  added: Record<string, unknown> = {},
): CardEntry {
  const keys = [...own, ...Object.keys(fields)]
  const entry = Object.fromEntries(keys.map((key) => [key, String(card[key] ?? added[key] ?? '')]))
  // Older cards hold several pictures and show the first one.
  for (const key of ['headimg', 'bgpic']) entry[key] = entry[key].split(',')[0]
  return entry
}

export function faultOf(entry: CardEntry, fields: CardFields): Fault {
  if (!entry.headimg) return ['请上传个人照片', '照片']
  if (!entry.realname.trim()) return ['请输入姓名', '姓名']
  if (!entry.touxian1 && !entry.touxian2 && !entry.touxian3) return ['请填写至少一个头衔', '头衔一']
  const empty = Object.entries(fields).find(([key, { required }]) => isOn(required) && !entry[key])
  return !!empty && [`请输入${empty[1].name}`, empty[1].name ?? '']
}
