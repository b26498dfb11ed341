/*
 * Types the one reply about doors, a list that can also arrive as a string.
 */
import type { Door } from '@/records/door'

export interface DoorsAnswers {
  'ApiCerberuse/getlist': { data: Door[] | '' }
}
