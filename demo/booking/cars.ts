/*
 * Holds members' cars and finds the asker's default one, which is undefined while none is marked.
 */
import type { Ask } from '../ask'
import { ofMember } from '../records'

interface Car {
  id: number
  number: string
  type: number
  typename: string
  color: string
  name: string
  tel: string
  isdefault: number
}

export const cars = ofMember<Car>()

export const defaultCar = (ask: Ask) => cars.of(ask).rows.find(({ isdefault }) => isdefault)
