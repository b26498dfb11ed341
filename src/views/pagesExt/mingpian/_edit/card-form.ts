/*
 * Flattens a stored card into texts for the form and finds the first thing that is still missing
 * from them.
 */
import { isOn, type Fault } from '@/app'
import type { fieldList } from '@/components/cards/card-words'
import type { BusinessCard } from '@/records/business-card'

type Fields = ReturnType<typeof fieldList>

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

/**
 * A value of the card wins over `added`, which only fills in where the card's is missing or empty.
 */
export function entryOf(card: BusinessCard, fields: Fields, added: Record<string, unknown> = {}): CardEntry {
  const keys = [...own, ...fields.map(({ key }) => key)]
  const entry = Object.fromEntries(
    keys.map((key) => [key, String(card[key] ?? '') || String(added[key] ?? '')]),
  )
  // They may be lists, of which a card shows the first.
  const [headimg, bgpic] = [entry.headimg, entry.bgpic].map((pictures) => pictures.split(',')[0])
  // The shortened pictures come after the spread, or the full lists would overwrite them.
  return { ...entry, headimg, bgpic }
}

export function faultOf(entry: CardEntry, fields: Fields): Fault {
  if (!entry.headimg) return ['请上传个人照片', '照片']
  if (!entry.realname) return ['请输入姓名', '姓名']
  if (!entry.touxian1 && !entry.touxian2 && !entry.touxian3) return ['请填写至少一个头衔', '头衔一']
  // Only the configurable fields carry `required`; photo, name and title are demanded above in any
  // case.
  const empty = fields.find(({ key, required }) => isOn(required) && !entry[key])
  return !!empty && [`请输入${empty.name}`, empty.name]
}
