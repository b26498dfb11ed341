import type { Member } from '../members'

/** What waits for a member in the member centre, until it has been answered. */
export const news = {
  upgrade: new Set<Member>(),
  packet: new Set<Member>(),
}

export const packetMoney = 8.8

/** The demo's member for whom both wait. */
export function isAwaited(kind: keyof typeof news, member: Member | undefined): boolean {
  return member?.firstTel === '13800000009' && !news[kind].has(member)
}
