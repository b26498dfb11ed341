import { isSet, same } from '@/app'
import type { KefuMessage } from '@/records/chat'

/** What is listed and isn't known yet. Pushed messages may lack the id of the list, and two alike are two. */
export function unknownOf(listed: KefuMessage[], known: KefuMessage[]): KefuMessage[] {
  const rest = [...known]
  return listed.filter((message) => {
    const place = rest.findIndex((other) => isSame(other, message))
    if (place >= 0) rest.splice(place, 1)
    return place < 0
  })
}

/** A push tells something new, unless a list has been quicker. */
export const isNews = (pushed: KefuMessage, known: KefuMessage[]) =>
  !known.some((message) => isSet(message.id) && isSame(message, pushed))

function isSame(a: KefuMessage, b: KefuMessage): boolean {
  if (isSet(a.id) && isSet(b.id)) return same(a.id, b.id)
  return same(a.createtime, b.createtime) && a.content === b.content && same(a.isreply ?? 0, b.isreply ?? 0)
}

type Words = Pick<KefuMessage, 'msgtype' | 'content'>

/** Which of the messages on their way has arrived as this one; -1 for none. The server may have cleaned its text. */
export function placeOfSent(sent: Words[], arrived: Words): number {
  const exact = sent.findIndex(({ content }) => content === arrived.content)
  if (exact >= 0) return exact
  return sent.findIndex(
    ({ msgtype, content }) =>
      msgtype === arrived.msgtype && lettersOf(content) === lettersOf(arrived.content),
  )
}

const lettersOf = (text: string) => text.replace(/&#?\w+;/g, '').replace(/[^\p{L}\p{N}]/gu, '')
