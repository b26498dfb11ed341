/*
 * Lists, searches, saves and deletes the asker's cars and sets the default one. All of it works on
 * the `cars` collection.
 */
import type { AnswerOf, Ask, Endpoint } from '../ask'
import { answersOf, choiceOf } from '../records'
import { cars } from './cars'

const typedata = ['轿车', 'SUV', 'MPV']

export function car(ask: Ask) {
  const { keyword = '' } = ask.data
  const { rows } = cars.of(ask)
  // An empty keyword is contained in any text, so it keeps all cars.
  return { status: 1, data: rows.filter(({ name, tel }) => `${name}${tel}`.includes(keyword)) }
}

export const setdefault = choiceOf(cars, 'carid')
export const { del } = answersOf(cars, 'carid')

export const caradd: Endpoint = {
  get(ask): AnswerOf<'ApiYuyuecar/caradd'> {
    const own = cars.of(ask)
    return { status: 1, typedata, ...(ask.data.id && { data: own.find(ask.data.id) }) }
  },
  post(ask) {
    const { carid, number, type, color, name, tel } = ask.data
    const own = cars.of(ask)
    // `type` is a position in `typedata`: 1 is stored with the name 'SUV'.
    const entry = { number, type, typename: typedata[type], color, name, tel }
    // `isdefault` is 1 while the member has no car yet, and 0 afterwards.
    own.save(carid, entry, { isdefault: own.rows.length ? 0 : 1 })
    return { status: 1, msg: '保存成功' }
  },
}
