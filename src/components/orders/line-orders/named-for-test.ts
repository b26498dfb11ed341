import type { Deeds } from './deeds'

/** The buttons that an order offers, from left to right: "detail close 加菜". */
export const named = (deeds: Deeds) =>
  deeds
    .filter((deed) => !!deed)
    .map((deed) => (typeof deed === 'string' ? deed : deed.text))
    .join(' ')
