import { same } from '@/app'
import type { Loose } from '@/records/loose'

/** Where orders stand, by the number that the server sends. */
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

export type OrderState = keyof typeof orderStates

/**
 * What customers read of each state, and below what the staff read. A kind of order takes these words and names beside
 * them what it calls otherwise: `{ ...customerWords, paid: '待使用' }`.
 */
export const customerWords: Record<OrderState, string> = {
  unpaid: '待付款',
  paid: '待发货',
  underway: '待收货',
  done: '已完成',
  closed: '已关闭',
  collectable: '待提货',
  accepted: '已接单',
}

export const staffWords: Record<OrderState, string> = {
  unpaid: '待付款',
  paid: '待发货',
  underway: '已发货',
  done: '已完成',
  closed: '已关闭',
  collectable: '待提货',
  accepted: '已接单',
}

/** For both, among the amounts and times of an order. */
export const factWords = { ...staffWords, unpaid: '未付款', paid: '已付款', done: '已收货' }

/** The same for a stay at a hotel. */
export const stayStates = { closed: -1, unpaid: 0, paid: 1, confirmed: 2, arrived: 3, left: 4 } as const

export const stayWords: Record<keyof typeof stayStates, string> = {
  closed: '已关闭',
  unpaid: '待付款',
  paid: '待确认',
  confirmed: '待入住',
  arrived: '已到店',
  left: '已离店',
}

/** The `paytypeid` of orders that aren't paid at once: in cash when they come or at the table, or by a bank transfer. */
export const payWays = { cash: 4, transfer: 5 } as const

interface Standing {
  status?: Loose
}

const standing = <State extends string>(numbers: Record<State, number>) => {
  const isAt = ({ status }: Standing, ...states: State[]) =>
    states.some((state) => same(status, numbers[state]))
  return {
    /** Whether the order stands at one of these states. */
    isAt,
    /** The word for where it stands; "" when that isn't known. */
    wordAt<Word>(order: Standing, words: Record<State, Word>): Word | '' {
      const states = Object.keys(words) as State[]
      return words[states.find((state) => isAt(order, state))!] ?? ''
    },
    /** The words for these states as the tabs of a list. */
    tabsOf: (words: Record<State, string>, ...states: State[]): Record<string, string> =>
      Object.fromEntries(states.map((state) => [numbers[state], words[state]])),
  }
}

export const { isAt, wordAt, tabsOf } = standing(orderStates)
export const { isAt: isStayAt, wordAt: stayWordAt, tabsOf: stayTabsOf } = standing(stayStates)
