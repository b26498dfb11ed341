import { emptyOne, isOn, t, type Fault } from '@/app'
import { isPhone } from '@/app/checks'
import type { AddressRecord } from '@/records/address'

/** What the member enters. */
export interface AddressEntry {
  name: string
  tel: string
  company: string
  /** Province, city and district joined by "," or, for a point on the map, the point's address. */
  area: string
  address: string
  latitude: number | string
  longitude: number | string
}

export const emptyEntry: AddressEntry = {
  name: '',
  tel: '',
  company: '',
  area: '',
  address: '',
  latitude: '',
  longitude: '',
}

/** 1 chooses a point on the map, any other kind a region. */
export function isPoint(type: unknown): boolean {
  return isOn(type)
}

export function entryOf(record: Partial<AddressRecord>, type: unknown): AddressEntry {
  const text = (value: unknown) => String(value ?? '')
  const region = record.province ? [record.province, record.city, record.district].join(',') : ''
  return {
    name: text(record.name),
    tel: text(record.tel),
    company: text(record.company),
    area: isPoint(type) ? text(record.area) : region,
    address: text(record.address),
    latitude: text(record.latitude),
    longitude: text(record.longitude),
  }
}

/** The first thing that is missing or wrong. */
export function faultOf(entry: AddressEntry, type: unknown, anyPhone = false): Fault {
  if (!entry.area) return isPoint(type) ? '请选择位置' : ['请选择省市区', '所在地区']
  const { name, tel, address } = entry
  const empty = emptyOne({ '姓 名': name, 手机号: tel, [t('详细地址')]: address })
  if (empty) return ['请填写完整信息', empty]
  if (!anyPhone && !isPhone(entry.tel)) return '请填写正确的手机号'
  return undefined
}

/** What the server makes of a pasted text. */
export interface Recognised {
  province?: string
  city?: string
  county?: string
  detail?: string
  person?: string
  phonenum?: string
}

/** The parts of an entry that a pasted text fills; none when nothing was recognised. */
export function recognisedParts(answer: Recognised): Partial<AddressEntry> {
  const { province, city, county, detail, person, phonenum } = answer
  return {
    ...(province && { area: [province, city, county].join(',') }),
    ...(detail && { address: detail }),
    ...(person && { name: person }),
    ...(phonenum && { tel: phonenum }),
  }
}
