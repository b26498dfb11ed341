/*
 * Keeps each member's cars in memory and lets them list, add, change and delete them or choose the
 * default. The endpoints work on the live array from carsOf, so changes to it need no saving.
 */
import { memberOf, refuse, type Ask, type Fields } from '../ask'
import type { Member } from '../memory'

interface Car extends Fields {
  id: number
  isdefault: 0 | 1
}

const typedata = ['轿车', 'SUV', 'MPV']
const garages = new Map<Member, Car[]>()

function carsOf(ask: Ask): Car[] {
  const member = memberOf(ask)
  if (!garages.has(member)) garages.set(member, [])
  return garages.get(member)!
}

function carOf(ask: Ask, wanted: unknown): Car {
  return carsOf(ask).find(({ id }) => id === Number(wanted)) ?? refuse('车辆不存在')
}

export function car(ask: Ask) {
  const { keyword = '' } = ask.data
  return { status: 1, data: carsOf(ask).filter(({ name, tel }) => `${name}${tel}`.includes(keyword)) }
}

export function setdefault(ask: Ask) {
  const chosen = carOf(ask, ask.data.carid)
  for (const one of carsOf(ask)) one.isdefault = one === chosen ? 1 : 0
  return { status: 1 }
}

export function del(ask: Ask) {
  const cars = carsOf(ask)
  // carOf throws on an unknown id before splice runs; otherwise indexOf would give -1 and the last
  // car would go.
  cars.splice(cars.indexOf(carOf(ask, ask.data.carid)), 1)
  return { status: 1, msg: '删除成功' }
}

export function caradd(ask: Ask) {
  const { id, carid, number, type, color, name, tel } = ask.data
  // Without `number` the form is only being opened, with `id` for a car to edit; saving names that
  // car by `carid`.
  if (number === undefined) return { status: 1, typedata, ...(id && { data: carOf(ask, id) }) }
  const entry = { number, type, typename: typedata[type], color, name, tel }
  const cars = carsOf(ask)
  if (carid) Object.assign(carOf(ask, carid), entry)
  else cars.push({ ...entry, id: Date.now(), isdefault: cars.length ? 0 : 1 })
  return { status: 1, msg: '保存成功' }
}
