import { same } from '@/app'
import type { Loose } from '@/records/loose'

/** Where orders stand, by the number that the server sends; each line has its own words for it. */
export const orderStates = {
  unpaid: 0,
  paid: 1,
  /** It has been sent, or the service has begun. */
  underway: 2,
  done: 3,
  closed: 4,
  /** It waits for its buyer at a collection point. */
  collectable: 8,
  /** The kitchen has it. */
  accepted: 12,
} as const

/** The same for a stay at a hotel. */
export const stayStates = { closed: -1, unpaid: 0, paid: 1, confirmed: 2, arrived: 3, left: 4 } as const

/** The `paytypeid` of orders that aren't paid at once: in cash when they come or at the table, or by a bank transfer. */
export const payWays = { cash: 4, transfer: 5 } as const

export type OrderState = keyof typeof orderStates

interface Standing {
  status?: Loose
}

const standing = <State extends string>(numbers: Record<State, number>) => {
  const isAt = ({ status }: Standing, ...states: State[]) =>
    states.some((state) => same(status, numbers[state]))
  return {
    /** Whether the order stands at one of these states. */
    isAt,
    /** The word for where it stands; "" for a state without one, or when none came. */
    wordAt(order: Standing, words: Partial<Record<State, string>>): string {
      const states = Object.keys(words) as State[]
      return words[states.find((state) => isAt(order, state))!] ?? ''
    },
  }
}

export const { isAt, wordAt } = standing(orderStates)
export const { isAt: isStayAt, wordAt: stayWordAt } = standing(stayStates)

/** The same words as the tabs of a list. */
export const tabsOf = (words: Partial<Record<OrderState, string>>) =>
  Object.fromEntries(Object.entries(words).map(([state, word]) => [orderStates[state as OrderState], word]))
