import { type Ask, type Endpoint } from '../ask'
import { answersOf } from '../records'
import { cars } from './cars'

const typedata = ['轿车', 'SUV', 'MPV']

export function car(ask: Ask) {
  const { keyword = '' } = ask.data
  const { rows } = cars.of(ask)
  return { status: 1, data: rows.filter(({ name, tel }) => `${name}${tel}`.includes(keyword)) }
}

export function setdefault(ask: Ask) {
  const own = cars.of(ask)
  const chosen = own.find(ask.data.carid)
  for (const one of own.rows) one.isdefault = one === chosen ? 1 : 0
  return { status: 1 }
}

export const { del } = answersOf(cars, 'carid')

export const caradd: Endpoint = {
  get(ask) {
    const own = cars.of(ask)
    return { status: 1, typedata, ...(ask.data.id && { data: own.find(ask.data.id) }) }
  },
  post(ask) {
    const { carid, number, type, color, name, tel } = ask.data
    const own = cars.of(ask)
    const entry = { number, type, typename: typedata[type], color, name, tel }
    own.save(carid, entry, { isdefault: own.rows.length ? 0 : 1 })
    return { status: 1, msg: '保存成功' }
  },
}
